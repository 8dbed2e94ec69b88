import { createHmac, randomBytes, randomUUID, timingSafeEqual } from 'node:crypto';
import type { Context } from '../../context';
import { settings } from '../../settings';
import { type Account, lookUp } from '../../state/state';

/** "google" and "apple": what the stand-ins for their consent screens vouch with. */
type TokenUse = 'id' | 'access' | 'realtime' | 'google' | 'apple';

interface Claims {
  sub: string;
  email: string;
  exp: number;
  token_use: TokenUse;
}

const encode = (value: object) => Buffer.from(JSON.stringify(value)).toString('base64url');

function signature(content: string, key: string): Buffer {
  return createHmac('sha256', key).update(content).digest();
}

export function signToken(
  { state, clock }: Context,
  { id, email }: Pick<Account, 'id' | 'email'>,
  use: TokenUse,
): string {
  const now = Math.floor(clock.now() / 1000);
  const payload = {
    sub: id,
    email,
    email_verified: true,
    token_use: use,
    /** Keeps two tokens of the same second apart. */
    jti: randomUUID(),
    iat: now,
    exp: now + settings.idTokenSeconds,
  };
  const content = `${encode({ alg: 'HS256', typ: 'JWT' })}.${encode(payload)}`;
  return `${content}.${signature(content, state.signingKey).toString('base64url')}`;
}

/** `signIn` is the one that they renew; without it they begin another. */
export function issueTokens(context: Context, account: Account, signIn: string = randomUUID()) {
  const refreshToken = randomBytes(32).toString('base64url');
  context.state.refreshTokens[refreshToken] = { accountId: account.id, signIn };
  return {
    access_token: signToken(context, account, 'access'),
    id_token: signToken(context, account, 'id'),
    refresh_token: refreshToken,
  };
}

/** What a genuine, unexpired token of that use says. */
export function readToken({ state, clock }: Context, token: string, use: TokenUse): Claims | undefined {
  const [header, payload, signed] = token.split('.');
  if (!header || !payload || !signed) return undefined;
  const expected = signature(`${header}.${payload}`, state.signingKey);
  const given = Buffer.from(signed, 'base64url');
  if (given.length !== expected.length || !timingSafeEqual(given, expected)) return undefined;
  const claims: Claims = JSON.parse(Buffer.from(payload, 'base64url').toString('utf8'));
  return claims.token_use === use && clock.now() < claims.exp * 1000 ? claims : undefined;
}

/** The account whose valid ID token the header carries. */
export function bearerAccount(context: Context, authorization = ''): Account | undefined {
  const claims = readToken(context, authorization.replace(/^Bearer /, ''), 'id');
  return claims && lookUp(context.state.accounts, claims.sub);
}
