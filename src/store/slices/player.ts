import { createAction, type UnknownAction } from '@reduxjs/toolkit';
import appConfig from '@/config';
import { getMinMax } from '../records/playerBounds';
import { playerOverridable } from '../records/playerOverridable';
import type {
  BoundsBySeason,
  ClassicRole,
  PlayerNextMatch,
  PlayerSet,
  PlayersBySeason,
  PlayerWithStats,
  SeasonCode,
} from '../records/players';
import type { TeamCode } from '../records/teams';

export type PlayerSection = 'strategy' | 'season' | 'asta';

export interface PlayerState {
  allPlayers: PlayersBySeason;
  min_max?: BoundsBySeason;
  /** Which players `allPlayers` holds; absent until the first switch. */
  activePlayers?: PlayerSet;
  /** The "serie-a" players while the other set is loaded. */
  copyPlayers?: PlayersBySeason | null;
  /** The sets that could not be had when they were asked for last. */
  missing: Partial<Record<PlayerSet, boolean>>;
  /** How many lists of the current season's "serie-a" players there were: figures of their matches are due with each. */
  lists: number;
  /** The area that last opened a page with player sheets. */
  section?: PlayerSection;
  /** The latest action of each kind that changes the current season's records: a new list gets the same changes. */
  applied: UnknownAction[];
}

type ByPlayer<Value> = Record<string, Value>;

type Ratings = Pick<PlayerWithStats, 'rating_classic' | 'rating_mantra' | 'xfmv'>;
type VenueAverages = Pick<PlayerWithStats, 'fmv_home' | 'fmv_away' | 'fmv_subin'>;
interface MarketPrice {
  price?: number;
}

export const setAllPlayers = createAction<PlayersBySeason>('player/setAllPlayers');
/** Replaces one season's list of "serie-a" players, or with `add` extends it. */
export const updateAllPlayers = createAction<{
  season: SeasonCode;
  players: PlayersBySeason;
  add?: boolean;
}>('player/updateAllPlayers');
export const setMissingPlayers = createAction<{ set: PlayerSet; isMissing: boolean }>(
  'player/setMissingPlayers',
);
export const setSection = createAction<PlayerSection>('player/setSection');
export const setActivePlayers = createAction<PlayerSet>('player/setActivePlayers');
export const saveCopyOfPlayers = createAction<PlayersBySeason | null>('player/saveCopyOfPlayers');

// The actions below change the current season's records, also those that are loaded later.

/** Roles chosen for players with two; the others go back to their own. */
export const updatePlayersOverride = createAction<ByPlayer<{ role: ClassicRole }>>(
  'player/updatePlayersOverride',
);
/** The rosters of the selected league; empty without a league. */
export const updatePlayersUsed =
  createAction<ByPlayer<{ price?: number; owner?: string }>>('player/updatePlayersUsed');
export const updatePlayersFMV =
  createAction<Record<SeasonCode, ByPlayer<VenueAverages>>>('player/updatePlayersFMV');
export const updatePlayersRatings = createAction<{
  ratings: ByPlayer<Ratings>;
  prices: ByPlayer<MarketPrice>;
}>('player/updatePlayersRatings');
export const updatePlayersPrices = createAction<ByPlayer<MarketPrice>>('player/updatePlayersPrices');
export const updatePlayersNextMatches = createAction<Record<TeamCode, PlayerNextMatch>>(
  'player/updatePlayersNextMatches',
);

const initialState: PlayerState = { allPlayers: {}, missing: {}, lists: 0, applied: [] };

/** Written without drafts: those of 600 records with some 160 figures each would cost more than the update. */
export function playerReducer(state: PlayerState = initialState, action: UnknownAction): PlayerState {
  if (setAllPlayers.match(action)) return withPlayers(state, action.payload);

  if (updateAllPlayers.match(action)) {
    const { season, players, add } = action.payload;
    const serieA = state.copyPlayers ?? state.allPlayers;
    const loaded = players[season] ?? [];
    const list = add ? [...(serieA[season] ?? []), ...loaded] : loaded;
    const updated = { ...serieA, [season]: list };
    const lists = state.lists + Number(season === appConfig.currentSeason);
    if (state.copyPlayers) return { ...state, lists, copyPlayers: updated };
    return withPlayers({ ...state, lists }, updated);
  }

  if (setMissingPlayers.match(action)) {
    const { set, isMissing } = action.payload;
    return { ...state, missing: { ...state.missing, [set]: isMissing } };
  }

  if (setSection.match(action)) return { ...state, section: action.payload };
  if (setActivePlayers.match(action)) return { ...state, activePlayers: action.payload };
  if (saveCopyOfPlayers.match(action)) return { ...state, copyPlayers: action.payload };

  const change = changeOf(action);
  if (!change) return state;
  const allPlayers = withChanges(state.allPlayers, change);
  const applied = [...state.applied.filter(({ type }) => type !== action.type), action];
  const updated = { ...state, allPlayers, applied };
  const hasStatistics = updatePlayersFMV.match(action) || updatePlayersRatings.match(action);
  return hasStatistics && allPlayers !== state.allPlayers ? withBounds(updated) : updated;
}

type Change = (player: PlayerWithStats) => Partial<PlayerWithStats> | undefined;

/** What has been changed so far in each record of the current season. */
export function changesSoFar({ applied }: PlayerState): Change {
  const changes = applied.flatMap((action) => changeOf(action) ?? []);
  return (player) => Object.assign({}, ...changes.map((change) => change(player)));
}

/** What an action changes in each record of the current season. */
function changeOf(action: UnknownAction): Change | undefined {
  if (updatePlayersOverride.match(action)) {
    return ({ player_id }) => {
      const overridable = playerOverridable[player_id];
      return overridable && { role: action.payload[player_id]?.role ?? overridable.role };
    };
  }

  if (updatePlayersUsed.match(action)) {
    const used = action.payload;
    if (Object.keys(used).length === 0) return () => ({ price: null, owner: undefined });
    return ({ player_id }) => ({
      price: used[player_id]?.price,
      owner: used[player_id]?.owner || 'Svincolato',
    });
  }

  if (updatePlayersFMV.match(action)) {
    const averages = action.payload[appConfig.currentSeason];
    return ({ player_id }) => ({
      fmv_home: averages?.[player_id]?.fmv_home,
      fmv_away: averages?.[player_id]?.fmv_away,
      fmv_subin: averages?.[player_id]?.fmv_subin,
    });
  }

  if (updatePlayersRatings.match(action)) {
    const { ratings, prices } = action.payload;
    return ({ player_id }) => ({
      rating_classic: ratings[player_id]?.rating_classic || 0,
      rating_mantra: ratings[player_id]?.rating_mantra || 0,
      xfmv: ratings[player_id]?.xfmv,
      fvm: prices[player_id]?.price,
    });
  }

  if (updatePlayersPrices.match(action)) {
    return ({ player_id }) => ({ fvm: action.payload[player_id]?.price });
  }

  if (updatePlayersNextMatches.match(action)) return ({ team_name_short }) => action.payload[team_name_short];

  return undefined;
}

function withPlayers(state: PlayerState, players: PlayersBySeason): PlayerState {
  return withBounds({ ...state, allPlayers: withChanges(players, changesSoFar(state)) });
}

function withBounds(state: PlayerState): PlayerState {
  return { ...state, min_max: getMinMax(state.allPlayers, Object.keys(state.allPlayers)) };
}

/** Whatever stays the same keeps its identity: each record, the list, and the whole. */
function withChanges(allPlayers: PlayersBySeason, change: Change): PlayersBySeason {
  const season = appConfig.currentSeason;
  const players = allPlayers[season];
  if (!players) return allPlayers;
  const updated = players.map((player) => withFigures(player, change(player)));
  if (updated.every((player, index) => player === players[index])) return allPlayers;
  return { ...allPlayers, [season]: updated };
}

function withFigures(player: PlayerWithStats, figures: Partial<PlayerWithStats> = {}): PlayerWithStats {
  const names = Object.keys(figures) as (keyof PlayerWithStats)[];
  return names.some((name) => figures[name] !== player[name]) ? { ...player, ...figures } : player;
}
