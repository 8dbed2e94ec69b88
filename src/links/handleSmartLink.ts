import { asyncStorage } from '@/platform/asyncStorage';
import { crashReporter } from '@/platform/crashReporter';
import { postJson } from '@/platform/http';
import { settings } from '@/settings';
import { processReferral } from './processReferral';

export interface SmartLinkData {
  /** A referral code. */
  ref?: string;
  /** The person who offers friendship. */
  user_id?: string;
  /** The invitation to an auction. */
  id?: string;
  /** The announcement of a public league. */
  league_id?: string | number;
}

async function fetchSmartLink(id: string): Promise<SmartLinkData | undefined> {
  try {
    const url = `${settings.serverlessUrl}production/smart-link/get-data`;
    const reply = await postJson<{ data?: SmartLinkData }>(url, { id });
    return reply.data;
  } catch (error) {
    crashReporter.report('An invitation could not be read', error);
  }
}

/** Leaves what the link asks for in the store, where the home screen finds it once somebody is signed in. */
async function storePendingActions({ ref, user_id, id, league_id }: SmartLinkData): Promise<void> {
  if (ref) await processReferral(ref);
  if (user_id) await asyncStorage.setItem('friend', JSON.stringify({ user_id }));
  if (id) await asyncStorage.setItem('redirect', id);
  if (league_id) await asyncStorage.setItem('league', JSON.stringify(league_id));
  // Their values let anybody in, and reports carry the latest lines of the console.
  const kinds = Object.entries({ ref, user_id, id, league_id }).flatMap(([kind, value]) =>
    value ? kind : [],
  );
  console.log('Data successfully stored:', kinds.join(', '));
}

/** Never rejects; resolves once every pending action is stored. */
export async function handleSmartLink(id: string | null | undefined): Promise<void> {
  if (!id) return;
  const data = await fetchSmartLink(id);
  if (!data) return;
  try {
    await storePendingActions(data);
  } catch (error) {
    crashReporter.report('An invitation could not be kept', error);
  }
}
