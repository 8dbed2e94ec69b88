/*
 * Declares the endpoints of the league board: finding leagues, listing one's own, creating,
 * changing, joining and confirming them, removing a user and rating users. The names below are the
 * keys of the endpoint table, where a row ties a path to the types of its argument and reply, to a
 * reader for the reply and to cache tags. The mutations patch no cached entry here; they name
 * tags, and the queries that carry those tags are fetched again.
 */
import type { Fantaleague, FindFantaLeague } from '@/store/records/auctions';
import { type AnyFields, rowsTagged } from '../endpoint';
import { listOf, orEmpty, orNull, record } from '../replies';
import type { MainTag } from '../tags';
import { announcement } from './leagueReplies';

/**
 * With `as const` each value keeps its literal type. The table uses these values as computed keys,
 * so plain strings would cost the endpoints their individual names in the types.
 */
export const leagueBoardNames = {
  GET_FIND_FANTA_LEAGUES: 'getFindFantaLeagues',
  GET_FIND_FANTA_LEAGUE: 'getFindFantaLeague',
  GET_MY_LEAGUES: 'getMyLeagues',
  CREATE_LEAGUE: 'createLeague',
  UPDATE_LEAGUE: 'updateLeague',
  JOIN_FIND_FANTA_LEAGUE: 'joinFindFantaLeague',
  CONFIRM_LEAGUE: 'confirmLeague',
  REMOVE_USER_FROM_LEAGUE: 'removeUserFromLeague',
  GET_USER_REVIEWS: 'getUserReviews',
  UPDATE_USER_REVIEW: 'updateUserReview',
} as const;

type LeagueKey = Pick<FindFantaLeague, 'find_fanta_league_id'>;

/** What the leagues on the board must be like; null where anything will do. */
export interface LeagueFilter {
  /** Start dates, "YYYY-MM-DD", and times of day, "HH:mm": local, both ends included. */
  dateFrom: string;
  /**
   * Neither this bound nor the other three may be null; only the filter as a whole can be, in the
   * query's argument.
   */
  dateTo: string;
  timeFrom: string;
  timeTo: string;
  type: Fantaleague['asta_type'] | null;
  /**
   * No `| null` is added here: whether this field and the two modes accept null is up to the
   * record's own types.
   */
  players_list: Fantaleague['players_list'];
  callingMode: Fantaleague['asta_mode'];
  raiseMode: Fantaleague['raise_mode'];
  /** The lower end of a range: 100 to 499, 500 to 999, 1000 and more. */
  auctionCredits: 100 | 500 | 1000 | null;
  /**
   * `no_mod` is a condition in itself; only null leaves the matter open.
   */
  mod: 'mod_classic' | 'no_mod' | null;
  /** 6 stands for fewer, too, and 12 for more. */
  teamsNumber: 6 | 8 | 10 | 12 | null;
  /** False where anything will do. */
  callAtQuotaz: boolean;
}

/**
 * Bound to `MainTag`, so that a misspelt tag in a row fails the type check.
 */
const { query, mutation } = rowsTagged<MainTag>();

export const leagueBoardEndpoints = {
  [leagueBoardNames.GET_FIND_FANTA_LEAGUES]: query<
    { filter: LeagueFilter | null },
    { leagues: FindFantaLeague[] }
  >({
    url: '/findfantas',
    reply: record({ leagues: orEmpty(listOf(announcement)) }, 'leagues'),
    tags: ['FindLeagues'],
  }),
  [leagueBoardNames.GET_FIND_FANTA_LEAGUE]: query<LeagueKey, FindFantaLeague | null>({
    url: '/findfanta',
    reply: orNull(announcement),
  }),
  [leagueBoardNames.GET_MY_LEAGUES]: query<void, FindFantaLeague[]>({
    url: '/findfanta/mine',
    method: 'GET',
    reply: listOf(announcement),
    tags: ['MyLeagues'],
  }),
  [leagueBoardNames.CREATE_LEAGUE]: mutation<AnyFields>({
    url: '/findfanta/create',
    invalidatesTags: ['FindLeagues', 'Fantaleagues'],
  }),
  [leagueBoardNames.UPDATE_LEAGUE]: mutation<AnyFields>({
    url: '/findfanta/update-league',
    invalidatesTags: ['FindLeagues', 'Fantaleagues'],
  }),
  [leagueBoardNames.JOIN_FIND_FANTA_LEAGUE]: mutation<LeagueKey>({
    url: '/findfanta/join',
    invalidatesTags: ['FindLeagues', 'Fantaleagues', 'UserReviews', 'MyLeagues'],
  }),
  [leagueBoardNames.CONFIRM_LEAGUE]: mutation<LeagueKey>({
    url: '/findfanta/confirm-league',
    invalidatesTags: ['FindLeagues', 'MyLeagues'],
  }),
  [leagueBoardNames.REMOVE_USER_FROM_LEAGUE]: mutation<LeagueKey & { user_id: string }>({
    url: '/remove-user-from-league',
    invalidatesTags: ['UserReviews', 'FindLeagues', 'Fantaleagues', 'MyLeagues'],
  }),
  [leagueBoardNames.GET_USER_REVIEWS]: query<AnyFields>({ url: '/get-reviews', tags: ['UserReviews'] }),
  [leagueBoardNames.UPDATE_USER_REVIEW]: mutation<LeagueKey & { to_user_id: string; rating: number }>({
    url: '/update-review',
    invalidatesTags: ['UserReviews'],
  }),
};
