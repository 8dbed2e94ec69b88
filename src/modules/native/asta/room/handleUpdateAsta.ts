import { GameRefusal } from '@/api/game/refusal';
import { generalApi } from '@/api/main/generalApi';
import { translation } from '@/i18n';
import type { Fantaleague } from '@/store/records/auctions';
import type { PlayerOverride } from '@/store/records/strategies';
import { store } from '@/store/store';
import { changeLeague, type LeagueNotice } from './changeLeague';

const leagueFields = {
  unlimitedPerRole: 'unlimited_player_per_role',
  maxPlayer: 'max_player',
  minPlayer: 'min_player',
  playerPerPosition: 'player_per_position',
  counterFirst: 'counter_time_first',
  counter: 'counter_time',
  astaMode: 'asta_mode',
  raiseMode: 'raise_mode',
  auctionRunning: 'auction_running',
  callAtQuotaz: 'call_at_quotaz',
  mod: 'mod',
  numberOfPlayersSelection: 'number_of_players_selection',
  playersSettingsData: 'players_settings_data',
  purchasesPerPlayer: 'max_purchases_per_player',
  isPrivate: 'is_private',
} as const satisfies Record<string, keyof Fantaleague>;

type LeagueFields = typeof leagueFields;

/** What the form of the auction's settings edits. Whatever is absent stays as it is. */
export type AuctionSettings = { [Name in keyof LeagueFields]?: Fantaleague[LeagueFields[Name]] } & {
  /** All roles that the league has chosen for players with two. */
  overrides?: readonly PlayerOverride[];
};

/** Saves the settings for everybody in the room. Rejects, with a reason to show, when they are not saved. */
export async function handleUpdateAsta(
  fantaleague_id: string,
  { overrides, ...settings }: AuctionSettings,
  line: LeagueNotice,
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
  const changes = Object.entries(settings)
    .filter(([, value]) => value !== undefined)
    .map(([name, value]) => [leagueFields[name as keyof LeagueFields], value]);
  await changeLeague({ ...Object.fromEntries(changes), fantaleague_id, type: 'fantaleague' }, line);
}
