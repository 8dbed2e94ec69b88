import { asyncStorage } from '@/platform/asyncStorage';
import { parseJson } from '@/platform/json';

/** The public league that a link has left. It is gone afterwards, readable or not, so that it is shown only once. */
export async function takePendingLeague(): Promise<string | undefined> {
  const kept = await asyncStorage.getItem('league');
  if (!kept) return undefined;
  await asyncStorage.removeItem('league');
  try {
    const id = parseJson(kept);
    return typeof id === 'string' || typeof id === 'number' ? String(id) : undefined;
  } catch {
    return undefined;
  }
}
