import { createSelector } from '@reduxjs/toolkit';
import { plannedPrice } from '@/plain/percentages';
import type { AuctionLeague, Purchase, TeamSummary } from '@/store/records/auctions';
import type { ClassicRole, PlayerWithStats } from '@/store/records/players';
import type { PlayerStrategy } from '@/store/records/strategies';
import { hasRoom, quotasOf } from '../rosters/quotas';
import {
  type AuctionRootState,
  isMine,
  selectIsAdministrator,
  selectMyTeam,
  selectPlayersById,
} from '../selectors';

/** With the price and the mark that the viewer's strategy gives him. */
type CallablePlayer = PlayerWithStats & Pick<PlayerStrategy, 'target'>;

const byName = (one: PlayerWithStats, other: PlayerWithStats) =>
  Number(one.name > other.name) - Number(one.name < other.name);

/** Whoever runs the auction calls players for everybody, but in a draft for the team on turn. */
const selectCallsForAll = (state: AuctionRootState) =>
  selectIsAdministrator(state) && state.asta.asta?.asta_mode !== 'draft';

const selectCallingTeam = (state: AuctionRootState) =>
  selectIsAdministrator(state) ? state.auction.auction?.next_turn : selectMyTeam(state)?.fantateam_id;

/** Whether a team's roster has room for a role, whatever the team can pay. */
function hasRoomFor(
  role: ClassicRole,
  summary: TeamSummary,
  league: AuctionLeague,
  own: readonly Purchase[],
): boolean {
  // Here players at price 0 count as well, as they do not in the summary.
  if (league.number_of_players_selection === 'no-limit-per-role') {
    return own.length < league.players_settings_data.max;
  }
  const quotas = quotasOf(summary, league.number_of_players_selection);
  return quotas.some((quota) => quota.counts(role) && hasRoom(quota));
}

/** Whom the person may call, by name; nobody before the room's purchases are known. */
export const getCallablePlayers: (state: AuctionRootState) => CallablePlayer[] = createSelector(
  [
    selectPlayersById,
    selectCallsForAll,
    selectCallingTeam,
    ({ asta }: AuctionRootState) => asta.asta,
    ({ asta }: AuctionRootState) => asta.teamPurchasesInfo,
    ({ purchases }: AuctionRootState) => purchases.purchases,
    ({ strategy }: AuctionRootState) => strategy.playerStrategy,
  ],
  (players, callsForAll, callingTeam, league, summaries, purchases, playerStrategy) => {
    if (!league || !summaries || !purchases) return [];
    const counts = new Map<string, number>();
    for (const { player_id } of purchases) counts.set(player_id, (counts.get(player_id) ?? 0) + 1);

    const own = purchases.filter(({ fantateam_id }) => isMine(fantateam_id, callingTeam));
    const ownIds = new Set(own.map(({ player_id }) => player_id));
    const summary = summaries[callingTeam ?? ''];
    const mayCall = ({ player_id, role }: PlayerWithStats) =>
      summary !== undefined && !ownIds.has(player_id) && hasRoomFor(role, summary, league, own);

    return Object.values(players)
      .filter(({ player_id }) => (counts.get(player_id) ?? 0) < league.max_purchases_per_player)
      .filter((player) => callsForAll || mayCall(player))
      .map((player) => {
        const planned = playerStrategy?.[player.player_id];
        return {
          ...player,
          price: plannedPrice(planned, league.num_credits) || undefined,
          target: planned?.target,
        };
      })
      .sort(byName);
  },
);
