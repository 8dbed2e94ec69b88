import { translation } from '@/i18n';
import { changeLeague } from '@/modules/shared/asta/league/changeLeague';
import { store } from '@/store/store';
import { say } from '../room/say';

/** Lets nobody call until it is pressed again. */
export async function toggleAuction(): Promise<void> {
  const league = store.getState().asta.asta;
  if (!league) return;
  try {
    await changeLeague(league, { auction_running: !league.auction_running });
  } catch {
    say(translation.t('action_failed_text'));
  }
}
