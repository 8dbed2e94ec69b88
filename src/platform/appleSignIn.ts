import { askConsent } from './consentPage';

export interface AppleCredential {
  /** The authorisation code. */
  code: string;
  id_token: string;
  /** Apple's id of the person. */
  user: string;
}

/** What Apple vouches for the person with; nothing when he changes his mind. */
export async function askApple(): Promise<AppleCredential | undefined> {
  const answer = await askConsent('apple');
  if (!answer) return undefined;
  const { code = '', id_token = '', user = '' } = answer;
  return { code, id_token, user };
}
