import { translation } from '@/i18n';
import { changeLeague } from '@/modules/shared/asta/league/changeLeague';
import type { AuctionLeague } from '@/store/records/auctions';
import { say } from '../room/say';

/** Lets nobody call until it is pressed again. */
export async function toggleAuction(league: AuctionLeague): Promise<void> {
  try {
    await changeLeague(league, { auction_running: !league.auction_running });
  } catch {
    say(translation.t('action_failed_text'));
  }
}
