import type { Call } from '../../http/call';
import { RawReply, Refusal } from '../../http/replies';
import { anyone, type Routes } from '../../http/routes';
import { givenEmail, type Provider, vouchedAccount } from './accounts';
import { consentPage } from './consentPage';
import { issueTokens, readToken, signToken } from './tokens';

/** Google's and Apple's side of a sign-in, and what the sign-in service makes of it. */
export const consentRoutes: Routes = {
  'auth/consent/google': anyone((call) => askOrVouch(call, 'google')),
  'auth/consent/apple': anyone((call) => askOrVouch(call, 'apple')),
  'auth/web/google/callback': anyone((call) => signIn(call, 'google', call.requiredText('access_token'))),
  'auth/web/apple/callback': anyone(signInWithApple),
};

/** The page first; then what the provider hands to the app for the address that was chosen there. */
function askOrVouch(call: Call, provider: Provider) {
  if (call.request.method === 'GET') return new RawReply(200, 'text/html', consentPage(provider));
  const email = givenEmail(call);
  const person = { id: `${provider}|${email}`, email };
  const token = signToken(call.context, person, provider);
  return provider === 'google'
    ? { access_token: token }
    : { code: 'sandbox', id_token: token, user: person.id };
}

async function signIn(call: Call, provider: Provider, token: string) {
  const claims = readToken(call.context, token, provider);
  if (!claims) throw new Refusal(401, 'The provider does not vouch for this sign-in');
  return issueTokens(call.context, await vouchedAccount(call.context.state, claims.email, provider));
}

function signInWithApple(call: Call) {
  for (const name of ['code', 'state', 'user']) call.requiredText(name);
  return signIn(call, 'apple', call.requiredText('id_token'));
}
