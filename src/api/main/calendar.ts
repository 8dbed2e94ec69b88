/*
 * Defines the rows for fixtures, standings, probable lineups and deployability values that the
 * main API is generated from. Each row ties a url to the types of its argument and reply, and most
 * reads pass the raw JSON through a reader that checks or completes it before it is cached. After
 * a write, cached data follow in one of two ways: a tag makes the matching reads load again, or an
 * entry in the second argument of `withPatches` changes the cached list directly.
 */
import type { CalendarMatch, Referee, StandingsRow } from '@/store/records/matches';
import type { SeasonCode } from '@/store/records/players';
import type { DeployabilityEntry, NextMatch, ProbableLineup, ProbableLineups } from '@/store/records/seasons';
import { type AnyFields, rowsTagged, withPatches } from '../endpoint';
import { byKey, list, listOf, orEmpty, present, record } from '../replies';
import type { MainTag } from '../tags';

/**
 * `as const` keeps each value as a literal type. The names are used as computed keys below, and
 * with plain strings the table would lose its separate, typed endpoints.
 */
export const calendarNames = {
  GET_NEXT_MATCHES: 'getNextMatches',
  GET_PLAYED_MATCHES: 'getPlayedMatches',
  GET_ALL_MATCHES: 'getAllMatches',
  UPDATE_MATCH: 'updateMatch',
  GET_STANDINGS: 'getStandings',
  GET_REFEREES: 'getReferees',
  GET_CURRENT_GAME_DAY: 'getCurrentGameDay',
  GET_MATCH_DATA: 'getMatchData',
  GET_PROBABILI: 'getProbabili',
  GET_DEPLOYABILITY: 'getDeployability',
  GET_INDEX_CREATORS: 'getIndexCreators',
  UPDATE_DEPLOYABILITY_VALUE: 'updateDeployabilityValue',
  GET_EXPECTED_LINEUPS_TO_UPDATE: 'getExpectedLineupsToUpdate',
  UPDATE_EXPECTED_LINEUPS: 'updateExpectedLineups',
  DELETE_EXPECTED_LINEUPS: 'deleteExpectedLineups',
} as const;

interface InSeason {
  season: SeasonCode;
}

/** The next match day; `day` is 0 when the season has none left. */
export interface NextMatches {
  day: number;
  nextMatches: NextMatch[];
}

/** A creator's forecast for one side of a match. */
interface ForecastChange extends Pick<CalendarMatch, 'calendar_match_id'> {
  /**
   * Says which of the two sides `value` is for, so forecasting both sides of a match takes two
   * changes.
   */
  where: 'home' | 'away';
  /** Goals as typed; an empty text takes the forecast back. */
  value: string | number;
  creator_id: string;
}

/**
 * The four required fields identify the entry. The patch at the end of the table needs three of
 * them: `day` and `creator_id` pick the cached list and `deployability_id` the row in it. The
 * advice and the value are optional, so one can be sent without the other.
 */
type DeployabilityChange = Pick<DeployabilityEntry, 'deployability_id' | 'player_id' | 'creator_id' | 'day'> &
  Partial<Pick<DeployabilityEntry, 'advise' | 'deployability_value'>>;

/** A club of which the sources do not tell everything has the rest empty. */
function probableLineups(json: unknown): ProbableLineups {
  const clubs = Object.entries(byKey<Partial<ProbableLineup>>(json));
  // `??` fills in for null as well as for a missing field. A club sent as `{ module: '4-3-3' }`
  // keeps its module and gets four empty lists and an empty `lineup`, so screens can loop over
  // them without checks.
  return Object.fromEntries(
    clubs.map(([club, { starters, substitutes, injured, suspended, lineup, module }]) => [
      club,
      {
        starters: starters ?? [],
        substitutes: substitutes ?? [],
        injured: injured ?? [],
        suspended: suspended ?? [],
        lineup: lineup ?? {},
        module: module ?? '',
      },
    ]),
  );
}

/**
 * Shared by the readers of full calendars and of the next matches, so both put the same demand on
 * a match: its two teams.
 */
const fixture = { home_team: present, away_team: present } as const;
const calendarMatches = listOf(record<CalendarMatch>(fixture));
/**
 * The list goes through `orEmpty` because a season may have no match left; the reply reader of
 * `getNextMatches` relies on it when it takes the list's length.
 */
const nextMatches = record<NextMatches>(
  { nextMatches: orEmpty(listOf(record<NextMatch>(fixture))) },
  'nextMatches',
);

/**
 * The tag type is given once here and holds for the rows built below.
 */
const { query, mutation } = rowsTagged<MainTag>();

/**
 * Played matches, the full calendar and the standings share the tag `PlayedMatches`, so whatever
 * invalidates it renews all three together. A changed forecast invalidates `NextMatches` alone. A
 * deployability change has no tag: its patch updates the row with the same `deployability_id`, or
 * adds it, in the list cached for that day and creator. With day 24 and creator `c1`, the lists of
 * other days stay as they are.
 */
export const calendarEndpoints = withPatches(
  {
    [calendarNames.GET_NEXT_MATCHES]: query<InSeason, NextMatches>({
      url: '/calendario/next-matches',
      // Between two seasons the day may be anything.
      reply: (json) => {
        const reply = nextMatches(json);
        // `day` is demanded only when there are matches. An empty list with day 39 gives 0, which
        // callers can test for, while one match on day 24 gives 24.
        return { ...reply, day: reply.nextMatches.length > 0 ? present(reply.day) : 0 };
      },
      tags: ['NextMatches'],
    }),
    /** Without a season: of the one that is running. */
    [calendarNames.GET_PLAYED_MATCHES]: query<Partial<InSeason>, CalendarMatch[]>({
      url: '/calendar/played-matches',
      reply: calendarMatches,
      tags: ['PlayedMatches'],
    }),
    [calendarNames.GET_ALL_MATCHES]: query<InSeason, CalendarMatch[]>({
      url: '/calendar/all',
      reply: calendarMatches,
      tags: ['PlayedMatches'],
    }),
    [calendarNames.UPDATE_MATCH]: mutation<ForecastChange>({
      url: '/calendar/update-match',
      invalidatesTags: ['NextMatches'],
    }),
    [calendarNames.GET_STANDINGS]: query<InSeason, StandingsRow[]>({
      url: '/standings',
      reply: listOf(record<StandingsRow>({ name: present })),
      tags: ['PlayedMatches'],
    }),
    [calendarNames.GET_REFEREES]: query<void, Referee[]>({ url: '/referees', reply: list }),
    [calendarNames.GET_CURRENT_GAME_DAY]: query<void, { day: number }>({
      url: '/giornata',
      reply: record({ day: present }),
    }),
    [calendarNames.GET_MATCH_DATA]: query<AnyFields>({ url: '/formazioni' }),
    [calendarNames.GET_PROBABILI]: query<Record<string, never>, ProbableLineups>({
      url: '/exp-lineups',
      reply: probableLineups,
    }),
    [calendarNames.GET_DEPLOYABILITY]: query<
      Pick<DeployabilityEntry, 'creator_id'> & Partial<Pick<DeployabilityEntry, 'day'>>,
      DeployabilityEntry[]
    >({ url: '/deployability', reply: list }),
    /** Who publishes a deployability index, in the order in which they are offered. */
    [calendarNames.GET_INDEX_CREATORS]: query<void, Pick<DeployabilityEntry, 'creator_id'>[]>({
      url: '/deployability/creators',
      reply: list,
    }),
    [calendarNames.UPDATE_DEPLOYABILITY_VALUE]: mutation<DeployabilityChange>({
      url: '/deployability/update',
    }),
    [calendarNames.GET_EXPECTED_LINEUPS_TO_UPDATE]: query({ url: '/get-expected-lineups-to-update' }),
    [calendarNames.UPDATE_EXPECTED_LINEUPS]: mutation<AnyFields>({ url: '/update-expected-lineups' }),
    [calendarNames.DELETE_EXPECTED_LINEUPS]: mutation<AnyFields>({ url: '/delete-expected-lineups' }),
  },
  {
    [calendarNames.UPDATE_DEPLOYABILITY_VALUE]: [
      {
        function: calendarNames.GET_DEPLOYABILITY,
        type: 'update_or_add',
        findKeys: ['deployability_id'],
        params: ['day', 'creator_id'],
      },
    ],
  },
);
