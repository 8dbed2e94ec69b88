import { createSelector } from '@reduxjs/toolkit';
import appConfig from '@/config';
import { playersOfSeason } from '@/players/loading/serieAPlayers';
import type { PlayerWithStats } from '@/store/records/players';
import type { TeamCode } from '@/store/records/teams';
import type { RootState } from '@/store/store';

export type PlayersById = Readonly<Record<string, PlayerWithStats>>;
type Rosters = Readonly<Record<TeamCode, readonly PlayerWithStats[] | undefined>>;

/** Serie A's, whatever players the strategy or auction that is open may have put in their place. */
const selectPlayers = (state: RootState) => playersOfSeason(state, appConfig.currentSeason);

export const selectPlayersById = createSelector(
  [selectPlayers],
  (players = []): PlayersById => Object.fromEntries(players.map((player) => [player.player_id, player])),
);

/** One grouping for all clubs: twenty of them may stand side by side. */
const selectRosters = createSelector([selectPlayers], (players = []) => rostersByClub(players));

export const rosterOf = (state: RootState, team: TeamCode) => selectRosters(state)[team];

const selectBought = createSelector(
  [({ purchases }: RootState) => purchases.purchases],
  (purchases) => new Set((purchases ?? []).map(({ player_id }) => player_id)),
);

/** The ids of the club's players whom somebody has bought in the auction that is open. */
export function boughtOf(state: RootState, team: TeamCode): string[] {
  const bought = selectBought(state);
  return (rosterOf(state, team) ?? []).flatMap(({ player_id }) => (bought.has(player_id) ? player_id : []));
}

/** Each club's players, whoever is likeliest to start first. */
export function rostersByClub(players: readonly PlayerWithStats[]): Rosters {
  const rosters: Record<TeamCode, PlayerWithStats[]> = {};
  for (const player of [...players].sort(byStartingThenName)) {
    rosters[player.team_name_short] ??= [];
    rosters[player.team_name_short]?.push(player);
  }
  return rosters;
}

function byStartingThenName(one: PlayerWithStats, other: PlayerWithStats): number {
  const difference = (other.tit_index || 0) - (one.tit_index || 0);
  if (difference !== 0 || one.name === other.name) return difference;
  return !other.name || one.name < other.name ? -1 : 1;
}
