import { createHmac, randomBytes, randomUUID, timingSafeEqual } from 'node:crypto';
import type { Context } from '../../context';
import { settings } from '../../settings';
import { type Account, lookUp } from '../../state/state';

type TokenUse = 'id' | 'access' | 'realtime';

const encode = (value: object) => Buffer.from(JSON.stringify(value)).toString('base64url');

function signature(content: string, key: string): Buffer {
  return createHmac('sha256', key).update(content).digest();
}

export function signToken({ state, clock }: Context, account: Account, use: TokenUse): string {
  const now = Math.floor(clock.now() / 1000);
  const payload = {
    sub: account.id,
    email: account.email,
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

export function issueTokens(context: Context, account: Account) {
  const refreshToken = randomBytes(32).toString('base64url');
  context.state.refreshTokens[refreshToken] = account.id;
  return {
    access_token: signToken(context, account, 'access'),
    id_token: signToken(context, account, 'id'),
    refresh_token: refreshToken,
  };
}

/** The account whose valid ID token the header carries. */
export function bearerAccount({ state, clock }: Context, authorization = ''): Account | undefined {
  const [header, payload, signed] = authorization.replace(/^Bearer /, '').split('.');
  if (!header || !payload || !signed) return undefined;
  const expected = signature(`${header}.${payload}`, state.signingKey);
  const given = Buffer.from(signed, 'base64url');
  if (given.length !== expected.length || !timingSafeEqual(given, expected)) return undefined;
  const { sub, exp, token_use } = JSON.parse(Buffer.from(payload, 'base64url').toString('utf8'));
  if (token_use !== 'id' || clock.now() >= exp * 1000) return undefined;
  return lookUp(state.accounts, sub);
}
