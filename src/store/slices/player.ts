import { createAction, type UnknownAction } from '@reduxjs/toolkit';
import appConfig from '@/config';
import { getMinMax } from '../playerBounds';
import { playerOverridable } from '../records/playerOverridable';
import type {
  BoundsBySeason,
  ClassicRole,
  PlayerSet,
  PlayersBySeason,
  PlayerWithStats,
  SeasonCode,
} from '../records/players';

export type PlayerSection = 'strategy' | 'season' | 'asta';

export interface PlayerState {
  allPlayers: PlayersBySeason;
  min_max?: BoundsBySeason;
  /** Which players `allPlayers` holds; absent until the first switch. */
  activePlayers?: PlayerSet;
  /** The "serie-a" players while the other set is loaded. */
  copyPlayers?: PlayersBySeason | null;
  /** The area that last opened a page with player sheets. */
  section?: PlayerSection;
}

type ByPlayer<Value> = Record<string, Value>;

type Ratings = Pick<PlayerWithStats, 'rating_classic' | 'rating_mantra' | 'xfmv'>;
type VenueAverages = Pick<PlayerWithStats, 'fmv_home' | 'fmv_away' | 'fmv_subin'>;
interface MarketPrice {
  price?: number;
}

export const setAllPlayers = createAction<PlayersBySeason>('player/setAllPlayers');
/** Replaces one season's list, or with `add` extends it. */
export const updateAllPlayers = createAction<{
  season: SeasonCode;
  players: PlayersBySeason;
  add?: boolean;
}>('player/updateAllPlayers');
export const setSection = createAction<PlayerSection>('player/setSection');
export const setActivePlayers = createAction<PlayerSet>('player/setActivePlayers');
export const saveCopyOfPlayers = createAction<PlayersBySeason | null>('player/saveCopyOfPlayers');

// The actions below change the current season's records, and nothing before these are loaded.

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

const initialState: PlayerState = { allPlayers: {} };

/** Written without drafts: those of 600 records with some 160 figures each would cost more than the update. */
export function playerReducer(state: PlayerState = initialState, action: UnknownAction): PlayerState {
  if (setAllPlayers.match(action)) return withBounds({ ...state, allPlayers: action.payload });

  if (updateAllPlayers.match(action)) {
    const { season, players, add } = action.payload;
    const loaded = players[season] ?? [];
    const list = add ? [...(state.allPlayers[season] ?? []), ...loaded] : loaded;
    return withBounds({ ...state, allPlayers: { ...state.allPlayers, [season]: list } });
  }

  if (setSection.match(action)) return { ...state, section: action.payload };
  if (setActivePlayers.match(action)) return { ...state, activePlayers: action.payload };
  if (saveCopyOfPlayers.match(action)) return { ...state, copyPlayers: action.payload };

  if (updatePlayersOverride.match(action)) {
    return updateCurrentSeason(state, ({ player_id }) => {
      const overridable = playerOverridable[player_id];
      return overridable && { role: action.payload[player_id]?.role ?? overridable.role };
    });
  }

  if (updatePlayersUsed.match(action)) {
    const used = action.payload;
    if (Object.keys(used).length === 0) {
      return updateCurrentSeason(state, () => ({ price: null, owner: undefined }));
    }
    return updateCurrentSeason(state, ({ player_id }) => ({
      price: used[player_id]?.price,
      owner: used[player_id]?.owner || 'Svincolato',
    }));
  }

  if (updatePlayersFMV.match(action)) {
    const averages = action.payload[appConfig.currentSeason];
    const updated = updateCurrentSeason(state, ({ player_id }) => ({
      fmv_home: averages?.[player_id]?.fmv_home,
      fmv_away: averages?.[player_id]?.fmv_away,
      fmv_subin: averages?.[player_id]?.fmv_subin,
    }));
    return updated === state ? state : withBounds(updated);
  }

  if (updatePlayersRatings.match(action)) {
    const { ratings, prices } = action.payload;
    const updated = updateCurrentSeason(state, ({ player_id }) => ({
      rating_classic: ratings[player_id]?.rating_classic || 0,
      rating_mantra: ratings[player_id]?.rating_mantra || 0,
      xfmv: ratings[player_id]?.xfmv,
      fvm: prices[player_id]?.price,
    }));
    return updated === state ? state : withBounds(updated);
  }

  if (updatePlayersPrices.match(action)) {
    return updateCurrentSeason(state, ({ player_id }) => ({ fvm: action.payload[player_id]?.price }));
  }

  return state;
}

function withBounds(state: PlayerState): PlayerState {
  return { ...state, min_max: getMinMax(state.allPlayers, Object.keys(state.allPlayers)) };
}

/** Gives each record of the current season its new figures; whatever keeps its figures keeps its identity. */
function updateCurrentSeason(
  state: PlayerState,
  figuresOf: (player: PlayerWithStats) => Partial<PlayerWithStats> | undefined,
): PlayerState {
  const season = appConfig.currentSeason;
  const players = state.allPlayers[season];
  if (!players) return state;
  const updated = players.map((player) => withFigures(player, figuresOf(player)));
  if (updated.every((player, index) => player === players[index])) return state;
  return { ...state, allPlayers: { ...state.allPlayers, [season]: updated } };
}

function withFigures(player: PlayerWithStats, figures: Partial<PlayerWithStats> = {}): PlayerWithStats {
  const names = Object.keys(figures) as (keyof PlayerWithStats)[];
  return names.some((name) => figures[name] !== player[name]) ? { ...player, ...figures } : player;
}
