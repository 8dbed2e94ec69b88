import { translation } from '@/i18n';
import type { Room } from '@/modules/shared/asta/room/Room';
import { store } from '@/store/store';
import { changeLeague } from '../room/changeLeague';
import { say } from '../room/say';

/** Lets nobody call until it is pressed again. */
export async function toggleAuction({ line }: Pick<Room, 'line'>): Promise<void> {
  const league = store.getState().asta.asta;
  if (!league) return;
  const { fantaleague_id, auction_running } = league;
  try {
    await changeLeague({ fantaleague_id, auction_running: !auction_running }, line);
  } catch {
    say(translation.t('action_failed_text'));
  }
}
