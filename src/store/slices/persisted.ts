import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import appConfig from '@/config';
import type { SeasonCode } from '../records/players';
import type { Season } from '../records/seasons';
import type { PlayerStrategy } from '../records/strategies';
import { settersOf } from '../setters';

/** The statistics shown in a table: ids by category. */
export type StatSelection = Record<string, string[]>;

export interface SortKey {
  id: string;
  direction: 'asc' | 'desc';
}

/** The club chosen in one row of the goalkeepers' pairing. */
export interface GoalkeeperSelectionEntry {
  /** 0, 1 or 2. */
  rowId: number;
  /** The club's code and long name, or the mark of an emptied row. */
  team?: { id: string; name: string } | null;
}

export interface LeagueRules {
  /** A goalkeeper's clean sheet is worth a bonus. */
  imbattibilita?: boolean;
  /** Good defenders are worth one. */
  modDifesa?: boolean;
}

/**
 * What survives a restart. Every member may be absent: a record saved by an older version of the app comes back
 * as it was saved, without the members that are new since. Times are in ms.
 */
export interface PersistedState {
  /** How far the device's clock runs ahead of the realtime server's, in ms. */
  offset?: number;
  /** Names this installation's clock probe. */
  uniqueOffset?: string;

  /** The season whose player data is shown. */
  seasonSelected?: SeasonCode;
  /** The selected league. */
  season?: Season | null;

  /** The creator whose deployability index the person follows, or "brivolo". */
  creatorIs?: string;

  /** By `season_id`, what matters to a creator's answer and no league's record tells. */
  leagueRules?: Record<string, LeagueRules>;

  /** Formation code by `fantateam_id`. */
  formazioniDefault?: Record<string, string>;
  delay?: number;
  diretto?: unknown;
  /** By `fantaleague_id`, the players left out of that auction. */
  playersToSkip?: Record<string, string[]>;
  hidePurchases?: boolean;
  savedSelectedRules?: { id: string; name: string } | null;
  savedSelectedView?: unknown;
  soundBoardMuteAudio?: boolean;

  /** Kinds of data that have been loaded. */
  readyData?: ('players' | 'heatmaps' | 'gamestats')[];
  /** Stamp of the players' file as the realtime database publishes it. */
  lastUpdatePlayers?: number;
  /** When the players' file was last downloaded. */
  playerLastUpdate?: number;

  selectedMatchViewStats?: StatSelection | null;
  selectedPlayerListStats?: StatSelection | null;
  /** The strategy page's tab. */
  tabValue?: number;
  tableFilterOrder?: SortKey[] | null;
  /** Players whom the user marked as targets. */
  allPlayersTargets?: string[];
  goalkeeperSelection?: GoalkeeperSelectionEntry[];
  /** By `strategy_id`, credits that hold on this device only. */
  creditsPreference?: Record<string, number>;
  strategyTypePreference?: unknown;
  /** By `player_id`, rows edited while watching somebody else's auction. */
  livePlayerStrategy?: Record<string, PlayerStrategy>;

  /** Sign-in help was opened in the system's browser. */
  loginInBrowser?: boolean;
  tutorialChecked?: string[];
  notificationModalShow?: number;
  reviewTime?: number;

  /** The manager game's team being built, by roster position. */
  brvTeam?: (string | null)[];
  brvFormation?: string;
  brv_banner?: number;
  rankingTutorial?: number;
  lastRenewBadge?: number | null;
  lastHomeBadge?: number;
  lastTrainingBadge?: number;
  lastRankingBadge?: number;
}

/** What belongs to the person who signed in. */
const personalState = {
  season: null,
  offset: 0,
  seasonSelected: appConfig.currentSeason,
  leagueRules: {},
  formazioniDefault: {},
  playersToSkip: {},
  brvTeam: [],
  brvFormation: '4-3-3',
} satisfies PersistedState;

const initialState: PersistedState = {
  ...personalState,
  delay: 0,
  readyData: [],
  hidePurchases: false,
  tutorialChecked: [],
  selectedMatchViewStats: null,
  selectedPlayerListStats: null,
  tabValue: 0,
  savedSelectedRules: null,
  savedSelectedView: null,
  tableFilterOrder: null,
  lastRenewBadge: null,
};

const { set, setNamed } = settersOf<PersistedState>();

const persistedSlice = createSlice({
  name: 'persisted',
  initialState,
  reducers: {
    setOffset: setNamed('offset'),
    resetPersistedData(state) {
      Object.assign(state, personalState);
    },
    setSeasonSelected(state, { payload }: PayloadAction<{ season: SeasonCode }>) {
      state.seasonSelected = payload.season;
    },
    setSeason: set('season'),
    setSelectedMatchViewStats: set('selectedMatchViewStats'),
    setSelectedPlayerListStats: set('selectedPlayerListStats'),
    setFormazioniDefault: setNamed('formazioniDefault'),
    updateLiveSinglePlayerStrategy(state, { payload: row }: PayloadAction<PlayerStrategy>) {
      state.livePlayerStrategy ??= {};
      state.livePlayerStrategy[row.player_id] = row;
    },
    setPlayersToSkip: set('playersToSkip'),
    setHidePurchases: set('hidePurchases'),
    /** Keys share one namespace with the members above: a member's name overwrites that member. */
    setData(state, { payload }: PayloadAction<{ key: string; data: unknown }>) {
      Object.assign(state, { [payload.key]: payload.data });
    },
    setLeagueRules(state, { payload }: PayloadAction<LeagueRules & { season_id: string }>) {
      const { season_id, ...rules } = payload;
      state.leagueRules ??= {};
      state.leagueRules[season_id] = { ...state.leagueRules[season_id], ...rules };
    },
    setUniqueOffset: set('uniqueOffset'),
    setLastUpdatePlayers: set('lastUpdatePlayers'),
    setTutorialsChecked(state, { payload: tutorial }: PayloadAction<string>) {
      state.tutorialChecked = [...(state.tutorialChecked ?? []), tutorial];
    },
    setSavedSelectedRules: set('savedSelectedRules'),
    setTabValue: set('tabValue'),
    setPlayerLastUpdate: set('playerLastUpdate'),
    setLoginInBrowser: set('loginInBrowser'),
    setBrvTeam: set('brvTeam'),
    setBrvFormation: set('brvFormation'),
    setGoalkeeperSelection: set('goalkeeperSelection'),
    setSoundBoardMuteAudio: set('soundBoardMuteAudio'),
    setAllPlayersTargets: set('allPlayersTargets'),
    setTableFilterOrder: set('tableFilterOrder'),
    setBrvBanner: set('brv_banner'),
    setNotificationModalShow: set('notificationModalShow'),
    setLastHomeBadge: set('lastHomeBadge'),
    setLastTrainingBadge: set('lastTrainingBadge'),
    setLastRankingBadge: set('lastRankingBadge'),
    setLastRenewBadge: set('lastRenewBadge'),
    setRankingTutorial: set('rankingTutorial'),
    setReviewTime: set('reviewTime'),
    setCreditsPreference(state, { payload }: PayloadAction<{ strategy_id: string; credits: number }>) {
      state.creditsPreference ??= {};
      state.creditsPreference[payload.strategy_id] = payload.credits;
    },
  },
});

export const {
  setOffset,
  resetPersistedData,
  setSeasonSelected,
  setSeason,
  setSelectedMatchViewStats,
  setSelectedPlayerListStats,
  setFormazioniDefault,
  updateLiveSinglePlayerStrategy,
  setPlayersToSkip,
  setHidePurchases,
  setData,
  setLeagueRules,
  setUniqueOffset,
  setLastUpdatePlayers,
  setTutorialsChecked,
  setSavedSelectedRules,
  setTabValue,
  setPlayerLastUpdate,
  setLoginInBrowser,
  setBrvTeam,
  setBrvFormation,
  setGoalkeeperSelection,
  setSoundBoardMuteAudio,
  setAllPlayersTargets,
  setTableFilterOrder,
  setBrvBanner,
  setNotificationModalShow,
  setLastHomeBadge,
  setLastTrainingBadge,
  setLastRankingBadge,
  setLastRenewBadge,
  setRankingTutorial,
  setReviewTime,
  setCreditsPreference,
} = persistedSlice.actions;
export const persistedReducer = persistedSlice.reducer;
