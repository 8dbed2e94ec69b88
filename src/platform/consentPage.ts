import { openAuthPage } from './authBrowser';
import { consentQuestion } from './consentQuestion';

/** What each provider's page answers once the person agrees. */
export interface ConsentAnswers {
  google: { access_token: string };
  apple: {
    /** The authorisation code. */
    code: string;
    id_token: string;
    /** Apple's id of the person. */
    user: string;
  };
}

const REDIRECT = 'brivolo://';

/** Nothing when the page was closed. */
export async function askConsent<Provider extends keyof ConsentAnswers>(
  provider: Provider,
): Promise<ConsentAnswers[Provider] | undefined> {
  const question = consentQuestion(provider);
  const endedAt = await openAuthPage(question.url, REDIRECT);
  if (!endedAt) return undefined;
  const { state, ...answer } = Object.fromEntries(new URLSearchParams(endedAt.split('?')[1]));
  // Android takes any link of the app's scheme for the page's end, whoever opens it.
  if (state !== question.state) throw new Error('The answer is none to the question of this sign-in');
  return answer as unknown as ConsentAnswers[Provider];
}
