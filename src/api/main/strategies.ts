/*
 * Declares the endpoints for strategies, the players' rows in them, overrides, simulations and
 * guides. Small edits are patched into the cached lists by the second table, while changes whose
 * outcome cannot be told from the argument invalidate tags and cause a new fetch. Some do both:
 * new credits are patched into the list of strategies, but the players' rows are fetched again.
 * `strategy_id` links it all, since it selects the cached entry as well as the row.
 */
import type { SeasonCode } from '@/store/records/players';
import type {
  ClubGuide,
  PlayerOverride,
  PlayerStrategy,
  Simulation,
  Strategy,
} from '@/store/records/strategies';
import { rowsTagged, withPatches } from '../endpoint';
import { list, orNull, present, record } from '../replies';
import type { MainTag } from '../tags';

/**
 * Two names may share one path and still be two endpoints with separate cache entries, as the two
 * reads of all player strategies are. A change to their rows has to reach both.
 */
export const strategyNames = {
  GET_STRATEGIES: 'getStrategies',
  ADD_STRATEGY: 'addStrategy',
  UPDATE_STRATEGY: 'updateStrategy',
  UPDATE_STRATEGY_AND_GET_PLAYER_STRATEGY: 'updateStrategyAndGetPlayerStrategy',
  DELETE_STRATEGY: 'deleteStrategy',
  UNARCHIVE_STRATEGY: 'unarchiveStrategy',
  GET_PUBLIC_STRATEGIES: 'getPublicStrategies',
  DELETE_FASCIA: 'deleteFascia',
  GET_ALL_PLAYER_STRATEGY_BY_ROLE: 'getAllPlayerStrategyByRole',
  GET_ALL_PLAYER_STRATEGY: 'getAllPlayerStrategy',
  UPDATE_PLAYER_STRATEGY: 'updatePlayerStrategy',
  GET_PLAYER_OVERRIDE: 'getPlayerOverride',
  UPDATE_PLAYER_OVERRIDE: 'updatePlayerOverride',
  GET_SIMULATION: 'getSimulation',
  UPDATE_SIMULATION: 'updateSimulation',
  GET_GUIDA: 'getGuida',
} as const;

/**
 * The patches depend on this field, so every change to an existing strategy carries it.
 */
interface StrategyKey {
  strategy_id: string;
}

/** The parts of a creator's strategy that a copy may leave out: tiers, notes, prices, indexes, budget. */
export type ClonePart = 'fasce' | 'note' | 'prezzi' | 'indici' | 'budget';

/** A copy takes its rule set and season from the original unless it brings its own. */
type NewStrategy = StrategyKey &
  Pick<Strategy, 'strategy_name' | 'credits'> &
  Partial<
    Pick<
      Strategy,
      | 'season'
      | 'strategy_type'
      | 'players_list'
      | 'budget'
      | 'cloned'
      | 'clonedFromYoutuber'
      | 'youtuber_clone'
      | 'last_update'
    >
  > & { clone_parts?: Record<ClonePart, boolean> };

/**
 * All but the id is optional, and the patch merges what is sent: `{ strategy_id: 's1', credits:
 * 300 }` turns 500 credits into 300 and leaves the name as it was. The season is not among the
 * fields that can change.
 */
type StrategyChange = StrategyKey &
  Partial<
    Pick<
      Strategy,
      | 'strategy_name'
      | 'strategy_type'
      | 'credits'
      | 'old_credits'
      | 'budget'
      | 'custom_fasce'
      | 'participants'
      | 'period'
      | 'mod'
    >
  >;

/**
 * Still a `Strategy`, so `named` can read both the user's list and the public one.
 */
export interface PublicStrategy extends Strategy {
  user_id: string;
  /**
   * Narrowed from the base type: code that shows a public strategy may read its author without a
   * check for null.
   */
  app_user: NonNullable<Strategy['app_user']>;
}

/**
 * The whole argument identifies a cached list, so one owner has a separate entry for each `lega`.
 * The update below sends only the overrides and not this key; it therefore invalidates the tag
 * instead of patching an entry.
 */
interface OverridesOwner {
  owner_id: string;
  /** The league's id on the outside platform, or again its `fantaleague_id`. */
  lega?: string | null;
}

/**
 * The reply and the argument of a save alike. Three cases have to be told apart when reading: a
 * reply of null, a record without a `simulation`, and one with it.
 */
interface SavedSimulation extends StrategyKey {
  /** Absent until the first save. */
  simulation?: Simulation | null;
}

const { query, mutation } = rowsTagged<MainTag>();

/** In seconds. Who goes back to his plan finds it, with a line or without one. */
const A_DAY = 86_400;

/**
 * Shared by the two updates, which use the same path and differ in what they invalidate. `as
 * const` keeps `'update'` and `'strategy_id'` as literals; as plain strings they could not be
 * checked against the rows of the list.
 */
const updateInList = [
  { function: strategyNames.GET_STRATEGIES, type: 'update', findKeys: ['strategy_id'] },
] as const;

/**
 * Lacks the `function`, which each use adds for its own query. `params` picks the list of one
 * strategy and `findKeys` the player in it. With `{ player_id: 'p1', strategy_id: 's1', fascia: 5
 * }`, the row of p1 gets tier 5 and keeps its other fields; a player without a row gets one at the
 * end.
 */
const rowsOfStrategy = {
  type: 'update_or_add',
  findKeys: ['player_id', 'strategy_id'],
  params: ['strategy_id'],
} as const;

/** Without a name, or with one of blanks only, nobody could find a strategy among the others. */
const named = <Listed extends Strategy>(json: unknown): Listed[] =>
  list<Listed>(json).map((strategy) =>
    strategy.strategy_name?.trim() ? strategy : { ...strategy, strategy_name: 'Senza nome' },
  );

/**
 * `updatePlayerStrategy` patches both lists of rows and invalidates `Strategies` only: a
 * `PlayerStrategy` tag there would load all the rows again after each edit. `deleteFascia` sends
 * just a tier's number, from which the new rows cannot be told, so it does invalidate them.
 * `deleteStrategy` patches two lists, since a creator's strategy can be in the public one as well.
 */
export const strategyEndpoints = withPatches(
  {
    [strategyNames.GET_STRATEGIES]: query<void, Strategy[]>({
      url: 'v2/strategy',
      reply: named,
      tags: ['Strategies'],
    }),
    [strategyNames.ADD_STRATEGY]: mutation<NewStrategy, Strategy>({
      url: 'v2/strategy/create',
      method: 'PUT',
      reply: record({ strategy_id: present }),
      invalidatesTags: ['Strategies', 'PlayerStrategy'],
    }),
    [strategyNames.UPDATE_STRATEGY]: mutation<StrategyChange>({ url: 'v2/strategy/update', method: 'PUT' }),
    /** For a change of credits, which moves the prices of all players. */
    [strategyNames.UPDATE_STRATEGY_AND_GET_PLAYER_STRATEGY]: mutation<StrategyChange>({
      url: 'v2/strategy/update',
      method: 'PUT',
      invalidatesTags: ['PlayerStrategy'],
    }),
    [strategyNames.DELETE_STRATEGY]: mutation<StrategyKey>({ url: 'v2/strategy/delete', method: 'PUT' }),
    [strategyNames.UNARCHIVE_STRATEGY]: mutation<StrategyKey>({
      url: '/v2/strategy/unarchive',
      invalidatesTags: ['Strategies'],
    }),
    [strategyNames.GET_PUBLIC_STRATEGIES]: query<void, PublicStrategy[]>({
      url: 'strategy/public',
      reply: named,
    }),
    [strategyNames.DELETE_FASCIA]: mutation<StrategyKey & { fascia: number }>({
      url: 'strategy/remove_fascia',
      invalidatesTags: ['PlayerStrategy'],
    }),
    [strategyNames.GET_ALL_PLAYER_STRATEGY_BY_ROLE]: query<StrategyKey, PlayerStrategy[]>({
      url: 'v2/player-strategy',
      reply: list,
      tags: ['PlayerStrategy'],
      keepUnusedDataFor: A_DAY,
    }),
    [strategyNames.GET_ALL_PLAYER_STRATEGY]: query<StrategyKey, PlayerStrategy[]>({
      url: 'v2/player-strategy',
      reply: list,
      tags: ['PlayerStrategy'],
      keepUnusedDataFor: A_DAY,
    }),
    [strategyNames.UPDATE_PLAYER_STRATEGY]: mutation<PlayerStrategy>({
      url: 'v2/player-strategy/update',
      method: 'PUT',
      invalidatesTags: ['Strategies'],
    }),
    [strategyNames.GET_PLAYER_OVERRIDE]: query<OverridesOwner, PlayerOverride[]>({
      url: 'players/override',
      reply: list,
      tags: ['PlayerOverride'],
      keepUnusedDataFor: A_DAY,
    }),
    /** All of one owner's: those that are missing are gone. */
    [strategyNames.UPDATE_PLAYER_OVERRIDE]: mutation<{ overrides: readonly PlayerOverride[] }>({
      url: 'players/override/update',
      invalidatesTags: ['PlayerOverride'],
    }),
    [strategyNames.GET_SIMULATION]: query<StrategyKey, SavedSimulation | null>({
      url: 'simulation',
      reply: orNull(record({}, 'simulation', 'strategy_id')),
      keepUnusedDataFor: A_DAY,
    }),
    [strategyNames.UPDATE_SIMULATION]: mutation<SavedSimulation>({ url: 'simulation/update' }),
    [strategyNames.GET_GUIDA]: query<{ season: SeasonCode }, ClubGuide[]>({ url: 'guida', reply: list }),
  },
  {
    [strategyNames.UPDATE_STRATEGY]: updateInList,
    [strategyNames.UPDATE_STRATEGY_AND_GET_PLAYER_STRATEGY]: updateInList,
    [strategyNames.DELETE_STRATEGY]: [
      { function: strategyNames.GET_STRATEGIES, type: 'delete', findKeys: ['strategy_id'] },
      // A creator's own.
      { function: strategyNames.GET_PUBLIC_STRATEGIES, type: 'delete', findKeys: ['strategy_id'] },
    ],
    [strategyNames.UPDATE_PLAYER_STRATEGY]: [
      { function: strategyNames.GET_ALL_PLAYER_STRATEGY_BY_ROLE, ...rowsOfStrategy },
      { function: strategyNames.GET_ALL_PLAYER_STRATEGY, ...rowsOfStrategy },
    ],
    [strategyNames.UPDATE_SIMULATION]: [
      {
        function: strategyNames.GET_SIMULATION,
        type: 'update_or_add',
        findKeys: ['strategy_id'],
        params: ['strategy_id'],
      },
    ],
  },
);
