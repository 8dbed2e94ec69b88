import { requestJson } from '@/platform/http';
import { settings } from '@/settings';
import type { SmartLinkData } from './handleSmartLink';

export interface Invitation {
  /** The short link always stands for the invitation that was first made under this id. */
  id: string;
  /** What the app gets back when somebody opens the link, and the page for whoever lacks the app. */
  data: SmartLinkData & { url: string };
}

/** Whoever waits for a link sees a spinner and nothing else, in ms. */
const LONGEST_WAIT = 15_000;

/** Gives the short link that invites people. */
export async function createSmartLink({ id, data }: Invitation): Promise<string> {
  const { link } = await requestJson<{ link?: unknown }>(
    `${settings.serverlessUrl}production/smart-link/create`,
    { method: 'POST', body: { id, data }, timeout: LONGEST_WAIT },
  );
  if (typeof link !== 'string' || !link) throw new Error('No link in the reply');
  return link;
}
