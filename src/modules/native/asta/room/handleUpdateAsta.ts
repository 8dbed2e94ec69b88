import { GameRefusal } from '@/api/game/refusal';
import { generalApi } from '@/api/main/generalApi';
import { translation } from '@/i18n';
import { saveSettings } from '@/modules/shared/asta/league/saveSettings';
import type { SettingsEdits } from '@/modules/shared/asta/league/settings';
import type { PlayerOverride } from '@/store/records/strategies';
import { store } from '@/store/store';

/** What the room's settings dialog saves. Whatever is absent stays as it is. */
export type RoomSettings = SettingsEdits & {
  /** All roles that the league has chosen for players with two. */
  overrides?: readonly PlayerOverride[];
};

/** Saves the settings for everybody in the room. Rejects, with a reason to show, when they are not saved. */
export async function handleUpdateAsta(
  fantaleague_id: string,
  { overrides, ...edits }: RoomSettings,
): Promise<void> {
  // Another way of bidding, or another roster, would change the rules of the call that runs.
  if (store.getState().auction.auction?.player_id) {
    throw new GameRefusal(translation.t('modify_settings_inactive_auction_text'));
  }
  // The notice that goes out with the settings makes the other phones read the roles, too.
  if (overrides) {
    const request = generalApi.endpoints.updatePlayerOverride.initiate({ overrides }, { track: false });
    await store.dispatch(request).unwrap();
  }
  await saveSettings(fantaleague_id, edits);
}
