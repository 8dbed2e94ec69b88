import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { LivePoints, PlayingTeams } from '../records/game';
import type { GameDay, LiveMatchRecord, LivePlayerEvents, MatchTimeline } from '../records/matches';
import { settersOf } from '../setters';

/** By match: the long names of both clubs, home first, joined by "_". */
type ByMatch<Value> = Record<string, Value>;

type PlayerEvents = Record<string, LivePlayerEvents>;

export interface MatchesState {
  dayEvents?: ByMatch<PlayerEvents>;
  /** The starters' `player_id`s. */
  dayLineups?: ByMatch<string[]>;
  dayMatches?: ByMatch<LiveMatchRecord>;
  /** The `player_id`s of the substitutes who played. */
  daySubstitutions?: ByMatch<string[]>;
  matchTimeline?: ByMatch<MatchTimeline>;

  /** The manager game's match to show, by its place in the list. */
  matchSelected: number;
  /** Of the manager game's matches, by their place in the day's list. */
  teamsPlayers?: PlayingTeams[] | null;
  pointsData?: LivePoints[];
  currentDay?: GameDay;
  showRules?: boolean;
}

interface DayData {
  events?: MatchesState['dayEvents'];
  lineups?: MatchesState['dayLineups'];
  matches?: MatchesState['dayMatches'];
  substitution?: MatchesState['daySubstitutions'];
  matchTimeline?: MatchesState['matchTimeline'];
}

interface MatchData {
  match: string;
  events: PlayerEvents;
  lineups: string[];
  matchRaw: LiveMatchRecord;
  substitution: string[];
  matchTimeline: ByMatch<MatchTimeline>;
}

const initialState: MatchesState = { dayEvents: {}, dayLineups: {}, matchSelected: 0 };

const { set } = settersOf<MatchesState>();

const matchesSlice = createSlice({
  name: 'matches',
  initialState,
  reducers: {
    setDayLineups: set('dayLineups'),
    /** Replaces the whole day; what the payload lacks becomes absent. */
    updateDayMatchData(state, { payload }: PayloadAction<DayData>) {
      state.dayEvents = payload.events;
      state.dayLineups = payload.lineups;
      state.dayMatches = payload.matches;
      state.daySubstitutions = payload.substitution;
      state.matchTimeline = payload.matchTimeline;
    },
    /** Replaces one match and leaves the day's others as they are. */
    updateMatchData(state, { payload }: PayloadAction<MatchData>) {
      const { match } = payload;
      state.dayEvents = { ...state.dayEvents, [match]: payload.events };
      state.dayLineups = { ...state.dayLineups, [match]: payload.lineups };
      state.dayMatches = { ...state.dayMatches, [match]: payload.matchRaw };
      state.daySubstitutions = { ...state.daySubstitutions, [match]: payload.substitution };
      const timeline = payload.matchTimeline[match];
      if (timeline) state.matchTimeline = { ...state.matchTimeline, [match]: timeline };
    },
    setMatchSelected: set('matchSelected'),
    setTeamsPlayers: set('teamsPlayers'),
    setPointsData: set('pointsData'),
    /** What the matches of another day have come to says nothing about those of the new one. */
    setCurrentDay(state, { payload }: PayloadAction<GameDay>) {
      if (payload.day !== state.currentDay?.day) {
        state.teamsPlayers = undefined;
        state.pointsData = undefined;
      }
      state.currentDay = payload;
    },
    setShowRules: set('showRules'),
  },
});

export const {
  setDayLineups,
  updateDayMatchData,
  updateMatchData,
  setMatchSelected,
  setTeamsPlayers,
  setPointsData,
  setCurrentDay,
  setShowRules,
} = matchesSlice.actions;
export const matchesReducer = matchesSlice.reducer;
