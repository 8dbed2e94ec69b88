/*
 * Describes the requests for matches, events and the calendar: the path, how the reply is read and
 * which tags tie it to the cache. The queries turn raw JSON into the declared types, so that
 * screens meet empty lists or null instead of gaps. Mutations name tags, and queries that carry
 * one of them are fetched again.
 */
import type { BRVEvent, BRVMatch } from '@/store/records/game';
import type { GameDay } from '@/store/records/matches';
import { rowsTagged } from '../endpoint';
import { byKey, list, orElse, orEmpty, orNull, present, record } from '../replies';
import type { GameTag } from '../tags';
import { unlessRefused } from './refusal';

/**
 * The values are the keys of the endpoint map and the names that `GameArgument` takes, so changing
 * one also touches the hooks. They are spread into one object with the names of the other areas,
 * where a repeated key would silently replace the earlier one.
 */
export const matchNames = {
  GET_CURRENT_GAME_DAY: 'getCurrentDay',
  GET_BRV_MATCHES: 'getBrvMatches',
  GET_BRV_PREVIOUS_MATCHES: 'getBrvPreviousMatches',
  GET_DAY_MATCHES: 'getDayMatches',
  GET_EVENT: 'getEvent',
  GET_USER_EVENTS: 'getUserEvents',
  UPDATE_MATCH: 'updateMatch',
  EXTRACT_CREATOR: 'extractCreator',
  GET_BRV_CALENDAR: 'getBrvCalendar',
  GET_BRV_POINTS_HISTORY: 'getBrvPointsHistory',
} as const;

type EventKey = Pick<BRVEvent, 'event_id'>;

/**
 * Used twice in the event's reader: when `brvInfo` is absent altogether, and when it comes without
 * a `userItem`. Either way `brvInfo.userItem.item_id` can be read.
 */
const noStadium = { item_id: '' };

const { query, mutation } = rowsTagged<GameTag>();

/**
 * Previous matches and day matches have no tag, so no mutation here refetches them, while
 * `BRVMatches` is also invalidated by changes to team, lineup and structures.
 */
export const matchEndpoints = {
  [matchNames.GET_CURRENT_GAME_DAY]: query<void, GameDay>({
    url: '/get-current-day',
    method: 'GET',
    reply: record({ day: present }),
  }),
  [matchNames.GET_BRV_MATCHES]: query<void, BRVMatch[]>({
    url: '/get-brv-matches',
    reply: orEmpty(list),
    tags: ['BRVMatches'],
  }),
  [matchNames.GET_BRV_PREVIOUS_MATCHES]: query<void, BRVMatch[]>({
    url: '/get-brv-previous-matches',
    reply: orEmpty(list),
  }),
  /** A day that comes from a link is a text. */
  [matchNames.GET_DAY_MATCHES]: query<{ day: number | string }, BRVMatch[]>({
    url: '/get-brv-day-matches',
    reply: orEmpty(list),
  }),
  [matchNames.GET_EVENT]: query<void, BRVEvent | null>({
    url: '/get-event',
    reply: orNull(
      record({
        event_id: present,
        expert: orElse({ name: '' }, record({ name: (name) => (name ?? '') as string })),
        brvInfo: orElse({ userItem: noStadium }, record({ userItem: orElse(noStadium, record({})) })),
      }),
    ),
  }),
  /** Those that the manager has accepted. */
  [matchNames.GET_USER_EVENTS]: query<void, EventKey[]>({
    url: '/get-user-events',
    reply: orEmpty(list),
    tags: ['UserEvent'],
  }),
  /** Accepts the event as the day's match. */
  [matchNames.UPDATE_MATCH]: mutation<EventKey>({
    url: '/update-match',
    invalidatesTags: unlessRefused('BRVMatches', 'UserEvent'),
  }),
  /** Draws the day's opponent among the creators of that level. */
  [matchNames.EXTRACT_CREATOR]: mutation<{ level: number }>({
    url: '/extract-creator',
    invalidatesTags: ['BRVMatches'],
  }),
  /** By match day. */
  [matchNames.GET_BRV_CALENDAR]: query<void, Record<string, BRVMatch[]>>({
    url: '/get-calendar',
    reply: byKey,
  }),
  [matchNames.GET_BRV_POINTS_HISTORY]: query<void, unknown[]>({
    url: '/get-points-history',
    reply: orEmpty(list),
    tags: ['History'],
  }),
};
