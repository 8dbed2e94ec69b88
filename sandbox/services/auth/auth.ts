import type { Call } from '../../http/call';
import { Refusal } from '../../http/replies';
import { anyone, type Routes } from '../../http/routes';
import { lookUp } from '../../state/state';
import { accountOf, addAccount, givenEmail } from './accounts';
import { consentRoutes } from './consent';
import { hashPassword, isPassword } from './passwords';
import { issueTokens } from './tokens';

export { accountOf, givenEmail } from './accounts';

const minPasswordLength = 8;

export const authRoutes: Routes = {
  'auth/email/register': anyone(register),
  'auth/email/login': anyone(logIn),
  'auth/email/forgot-password': anyone(forgotPassword),
  'auth/token/refresh': anyone(refresh),
  'auth/logout': anyone(logOut),
  ...consentRoutes,
};

async function register(call: Call) {
  const { state } = call.context;
  const email = givenEmail(call);
  const password = call.requiredText('password');
  if (password.length < minPasswordLength) {
    throw new Refusal(400, `La password deve avere almeno ${minPasswordLength} caratteri`);
  }
  const hashed = await hashPassword(password);
  // Only now: another registration may have come in during the hashing.
  if (accountOf(state, email)) throw new Refusal(409, 'Email già in uso');
  return { user_id: addAccount(state, { email, password: hashed }).id };
}

async function logIn(call: Call) {
  const account = accountOf(call.context.state, givenEmail(call));
  const password = call.requiredText('password');
  if (!account || !(await isPassword(password, account.password))) {
    throw new Refusal(401, 'Email o password non corrette');
  }
  return issueTokens(call.context, account);
}

/** No e-mail leaves the sandbox. The answer is the same for unknown addresses: it gives nobody away. */
function forgotPassword(call: Call) {
  givenEmail(call);
  return { message: 'Se l’indirizzo è registrato riceverai una mail' };
}

/** A token that was just spent still counts for so many ms: the reply that brought the next one may be lost. */
const secondChance = 60_000;

function refresh(call: Call) {
  const { state, clock } = call.context;
  const now = clock.now();
  for (const [text, { spentAt = now }] of Object.entries(state.refreshTokens)) {
    if (now - spentAt >= secondChance) delete state.refreshTokens[text];
  }
  const token = lookUp(state.refreshTokens, call.requiredText('refresh_token'));
  const account = token && lookUp(state.accounts, token.accountId);
  if (!account) throw new Refusal(400, 'Sessione scaduta');
  token.spentAt ??= now;
  return issueTokens(call.context, account, token.signIn);
}

/** Ends all that the sign-in was renewed with. A token that is gone already is no failure: nobody is signed in with it. */
function logOut(call: Call) {
  const { refreshTokens } = call.context.state;
  const signIn = lookUp(refreshTokens, call.requiredText('refresh_token'))?.signIn;
  for (const [text, token] of Object.entries(refreshTokens)) {
    if (token.signIn === signIn) delete refreshTokens[text];
  }
}
