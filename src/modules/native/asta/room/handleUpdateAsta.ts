import { GameRefusal } from '@/api/game/refusal';
import { translation } from '@/i18n';
import { type LeagueAddress, notifyRooms } from '@/modules/shared/asta/league/notifyRooms';
import { saveSettings } from '@/modules/shared/asta/league/saveSettings';
import type { SettingsEdits } from '@/modules/shared/asta/league/settings';
import { store } from '@/store/store';
import { type ChosenRoles, saveRoles } from '@/strategy/playerRoles';

/** What the room's settings dialog saves: whatever is absent stays as it is. */
export type RoomSettings = SettingsEdits & {
  /** Chosen for players with two. */
  roles?: ChosenRoles;
};

/** Saves the settings for everybody in the room. Rejects, with a reason to show, when they are not saved. */
export async function handleUpdateAsta(
  league: LeagueAddress,
  { roles = {}, ...edits }: RoomSettings,
): Promise<void> {
  // Another way of bidding, or another roster, would change the rules of the call that runs.
  if (store.getState().auction.auction?.player_id) {
    throw new GameRefusal(translation.t('modify_settings_inactive_auction_text'));
  }
  // The notice that goes out last makes the other phones read the roles, too.
  if (Object.keys(roles).length > 0) await saveRoles(league.fantaleague_id, roles);
  if (Object.keys(edits).length > 0) await saveSettings(league, edits);
  else notifyRooms(league);
}
