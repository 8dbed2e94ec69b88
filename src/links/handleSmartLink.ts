import { asyncStorage } from '@/platform/asyncStorage';
import { crashReporter } from '@/platform/crashReporter';
import { HttpError, postJson } from '@/platform/http';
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
  const url = `${settings.serverlessUrl}production/smart-link/get-data`;
  const reply = await postJson<{ data?: SmartLinkData }>(url, { id });
  return reply.data;
}

/** Leaves what the link asks for in the store, where the home screen finds it once somebody is signed in. */
async function storePendingActions({ ref, user_id, id, league_id }: SmartLinkData): Promise<boolean> {
  if (ref) await processReferral(ref);
  if (user_id) await asyncStorage.setItem('friend', JSON.stringify({ user_id }));
  if (id) await asyncStorage.setItem('redirect', id);
  if (league_id) await asyncStorage.setItem('league', JSON.stringify(league_id));
  // Their values let anybody in, and reports carry the latest lines of the console.
  const kinds = Object.entries({ ref, user_id, id, league_id }).flatMap(([kind, value]) =>
    value ? kind : [],
  );
  console.log('Data successfully stored:', kinds.join(', '));
  return kinds.length > 0;
}

/**
 * Keeps what the link asks for. False when it stands for nothing; rejects when that cannot be known, or not be kept.
 */
export async function followSmartLink(id: string): Promise<boolean> {
  try {
    const data = await fetchSmartLink(id);
    return data ? await storePendingActions(data) : false;
  } catch (error) {
    if (error instanceof HttpError && error.status === 404) return false;
    throw error;
  }
}

/** Never rejects; resolves once every pending action is stored. */
export async function handleSmartLink(id: string | null | undefined): Promise<void> {
  if (!id) return;
  try {
    await followSmartLink(id);
  } catch (error) {
    crashReporter.report('An invitation could not be followed', error);
  }
}
