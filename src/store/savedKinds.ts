/*
 * Decides whether values read back from storage have the kind that their slice members need. Small
 * predicates are combined by functions such as `byKey` and `orNull` into one table per slice.
 * `readSlice` walks that table: a member that is present but fails its predicate gets its initial
 * value, while an absent one is not tested.
 */
import type { PersistedState } from './slices/persisted';
import type { SimulazioneState } from './slices/simulazione';
import type { StrategyState } from './slices/strategy';

type Kind = (value: unknown) => boolean;
/**
 * `-?` asks for a predicate even where the state's member is optional, so a member added to a
 * state without one here does not compile.
 */
type Kinds<State> = { readonly [Member in keyof State]-?: Kind };

/**
 * `typeof` gives "object" for null and arrays too, hence the two further tests.
 */
export const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

const anything: Kind = () => true;
const number: Kind = (value) => typeof value === 'number';
const text: Kind = (value) => typeof value === 'string';
const flag: Kind = (value) => typeof value === 'boolean';
const list: Kind = Array.isArray;

/**
 * An empty list passes, as does an empty record in `byKey`.
 */
const listOf =
  (member: Kind): Kind =>
  (value) =>
    Array.isArray(value) && value.every(member);
const byKey =
  (member: Kind): Kind =>
  (value) =>
    isRecord(value) && Object.values(value).every(member);
/**
 * Tests the id alone; the record's other members may be missing or of another kind.
 */
const recordWith =
  (id: string): Kind =>
  (value) =>
    isRecord(value) && text(value[id]);
/**
 * Undefined still goes to `kind`. Nested as for `simulations`, { a: null, b: { P: [{}] } } passes,
 * but { b: { P: [null] } } fails.
 */
const orNull =
  (kind: Kind): Kind =>
  (value) =>
    value === null || kind(value);

/**
 * What those who read the saved slices rely on, member by member, as far down as one of another kind would throw.
 * Values under a screen's own key are that screen's business.
 */
export const savedKinds: {
  simulazione: Kinds<SimulazioneState>;
  persisted: Kinds<PersistedState>;
  strategy: Kinds<StrategyState>;
} = {
  simulazione: {
    simulations: byKey(orNull(byKey(listOf(isRecord)))),
  },
  strategy: {
    // Any other text fails, so the slice's initial rule set takes its place.
    strategyType: (value) => value === 'classic' || value === 'mantra',
    strategy: orNull(recordWith('strategy_id')),
    playerStrategy: byKey(isRecord),
  },
  persisted: {
    offset: number,
    uniqueOffset: text,
    seasonSelected: text,
    season: orNull(recordWith('season_id')),
    creatorIs: text,
    leagueRules: byKey(isRecord),
    formazioniDefault: isRecord,
    delay: number,
    diretto: anything,
    playersToSkip: byKey(list),
    hidePurchases: flag,
    savedSelectedRules: orNull(isRecord),
    savedSelectedView: anything,
    soundBoardMuteAudio: flag,
    readyData: list,
    lastUpdatePlayers: number,
    playerLastUpdate: number,
    selectedMatchViewStats: orNull(byKey(list)),
    selectedPlayerListStats: orNull(byKey(list)),
    tabValue: number,
    tableFilterOrder: orNull(listOf(isRecord)),
    allPlayersTargets: list,
    goalkeeperSelection: listOf(isRecord),
    creditsPreference: isRecord,
    strategyTypePreference: anything,
    livePlayerStrategy: byKey(isRecord),
    loginInBrowser: flag,
    tutorialChecked: list,
    notificationModalShow: number,
    reviewTime: number,
    brvTeam: list,
    brvFormation: text,
    brv_banner: number,
    rankingTutorial: number,
    lastRenewBadge: orNull(number),
    lastHomeBadge: number,
    lastTrainingBadge: number,
    lastRankingBadge: number,
  },
};
