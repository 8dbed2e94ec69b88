import { createSelector } from '@reduxjs/toolkit';
import appConfig from '@/config';
import type { AuctionLeague, Fantateam } from '@/store/records/auctions';
import type { PlayerWithStats } from '@/store/records/players';
import type { RootState } from '@/store/store';

export type PlayersById = Readonly<Record<string, PlayerWithStats>>;
export type TeamsById = Readonly<Record<string, Fantateam>>;

/** The part of the store that an auction lives in: also all there is of it where an evening is played by code. */
export type AuctionRootState = Pick<
  RootState,
  'asta' | 'auction' | 'purchases' | 'persisted' | 'auth' | 'player' | 'strategy'
>;

const keyed = <Row, Key extends keyof Row>(rows: readonly Row[], key: Key) =>
  Object.fromEntries(rows.map((row) => [row[key], row])) as Record<string, Row>;

/** The players of the set in use, in the season's order. */
export const selectPlayersById: (state: AuctionRootState) => PlayersById = createSelector(
  [({ player }: AuctionRootState) => player.allPlayers[appConfig.currentSeason]],
  (players) => keyed(players ?? [], 'player_id'),
);

/** The open league's teams in call order. */
export const selectTeamsById: (state: AuctionRootState) => TeamsById = createSelector(
  [({ asta }: AuctionRootState) => asta.asta?.fantateams],
  (teams) => keyed(teams ?? [], 'fantateam_id'),
);

/** Whom the person signed in is, in the open league: neither of two absent ids is the other's. */
export const isMine = (id: string | null | undefined, own: string | null | undefined): boolean =>
  Boolean(id) && id === own;

export const isAdministrator = (league: AuctionLeague | null | undefined, uid: string | null | undefined) =>
  isMine(league?.admin_id, uid);

export const selectIsAdministrator = ({ asta, auth }: AuctionRootState): boolean =>
  isAdministrator(asta.asta, auth.user?.uid);

/** Absent for spectators and for an administrator who plays no team. */
export const selectMyTeam = ({ asta, auth }: AuctionRootState): Fantateam | undefined =>
  asta.asta?.fantateams.find(({ user_id }) => isMine(user_id, auth.user?.uid));

/** In play, being assigned, or chosen for the next call; absent also when this phone's list lacks him. */
export const selectActivePlayer = (state: AuctionRootState): PlayerWithStats | undefined => {
  const { activePlayerId } = state.asta;
  return activePlayerId ? selectPlayersById(state)[activePlayerId] : undefined;
};
