import type { NewsArticle, PlayerInterest, ReadMark } from '@/store/records/news';
import { type AnyFields, type ArgumentOf, type QueryName, rowsTagged, withPatches } from '../endpoint';
import { list, listOf, orEmpty, present, record } from '../replies';
import type { ServerlessTag } from '../tags';
import { outsideLeagueEndpoints, outsideLeagueNames } from './outsideLeagues';

export const lambdaMethodsName = {
  GET_FILTERED_NEWS: 'getFilteredNews',
  GET_ALL_ARCHIVED_NEWS: 'getAllArchivedNews',
  GET_NEWS_TAGS: 'getNewsTags',
  DELETE_NEWS: 'deleteNews',
  UPSERT_NEWS: 'upsertNews',
  GET_ALL_PLAYER_FOLLOWED: 'getAllPlayerFollowed',
  GET_ALL_PLAYER_INTERESTS: 'getAllPlayerInterests',
  FOLLOW_PLAYER: 'followPlayer',
  UNFOLLOW_PLAYER: 'unFollowPlayer',
  SET_PLAYER_TARGET: 'setPlayerTarget',
  SET_PLAYER_UNTARGET: 'setPlayerUntarget',
  SET_READ_NEWS: 'setReadNews',
  SET_UNREAD_NEWS: 'setUnReadNews',
  GET_ALL_READ_NEWS: 'getAllReadNews',
  GET_NEWS_PER_PLAYER: 'getNewPerPlayer',
  GET_NEWS_FOR_PLAYER: 'getNewsForPlayer',
  ...outsideLeagueNames,
} as const;

interface PlayerNewsCount {
  player_id: string;
  count: number;
}

type Follow<Flag extends boolean> = Pick<PlayerInterest, 'player_id'> & { follow: Flag };
type Target<Flag extends boolean> = Pick<PlayerInterest, 'player_id'> & { target: Flag };

/** The whole app counts what there is to read: an odd article must not stop it. */
const articles = listOf(
  record<NewsArticle>({
    id: present,
    players: orEmpty(list),
    created_at: present,
  }),
);

const { query, mutation } = rowsTagged<ServerlessTag>();

const changedInterest = {
  function: lambdaMethodsName.GET_ALL_PLAYER_INTERESTS,
  type: 'update_or_add',
  findKeys: ['player_id'],
} as const;

// Plain data: the sandbox reads it in Node to learn the app's paths.
export const lambdaMethodsMap = withPatches(
  {
    ...outsideLeagueEndpoints,
    /** Takes an empty record: the service wants a body. */
    [lambdaMethodsName.GET_FILTERED_NEWS]: query<Record<string, never>, NewsArticle[]>({
      url: '/news/get-filtered',
      reply: articles,
      tags: ['News'],
    }),
    [lambdaMethodsName.GET_ALL_ARCHIVED_NEWS]: query<void, NewsArticle[]>({
      url: '/news/get-archived',
      reply: orEmpty(articles),
      tags: ['Archived'],
    }),
    [lambdaMethodsName.GET_NEWS_TAGS]: query<AnyFields, NewsArticle['type'][]>({
      url: '/news/get-tags',
      reply: list,
      tags: ['Tags'],
    }),
    [lambdaMethodsName.DELETE_NEWS]: mutation<AnyFields>({ url: '/news/delete', invalidatesTags: ['News'] }),
    [lambdaMethodsName.UPSERT_NEWS]: mutation<AnyFields>({ url: '/news/upsert', invalidatesTags: ['News'] }),
    [lambdaMethodsName.GET_ALL_PLAYER_FOLLOWED]: query<void, PlayerInterest[]>({
      url: '/news/player/all-follows',
      reply: list,
      tags: ['Followed'],
    }),
    [lambdaMethodsName.GET_ALL_PLAYER_INTERESTS]: query<void, PlayerInterest[]>({
      url: '/news/player/interests',
      reply: list,
    }),
    [lambdaMethodsName.FOLLOW_PLAYER]: mutation<Follow<true>>({ url: '/news/player/follow' }),
    [lambdaMethodsName.UNFOLLOW_PLAYER]: mutation<Follow<false>>({ url: '/news/player/unfollow' }),
    [lambdaMethodsName.SET_PLAYER_TARGET]: mutation<Target<true>>({ url: '/news/player/target' }),
    [lambdaMethodsName.SET_PLAYER_UNTARGET]: mutation<Target<false>>({ url: '/news/player/untarget' }),
    [lambdaMethodsName.SET_READ_NEWS]: mutation<ReadMark>({ url: '/news/set-read' }),
    [lambdaMethodsName.SET_UNREAD_NEWS]: mutation<ReadMark>({ url: '/news/set-unread' }),
    [lambdaMethodsName.GET_ALL_READ_NEWS]: query<void, ReadMark[]>({ url: '/news/all-read', reply: list }),
    [lambdaMethodsName.GET_NEWS_PER_PLAYER]: query<void, PlayerNewsCount[]>({
      url: '/news/counter-per-player',
      reply: list,
    }),
    [lambdaMethodsName.GET_NEWS_FOR_PLAYER]: query<{ player: string }, NewsArticle[]>({
      url: '/news/player',
      reply: articles,
    }),
  },
  {
    [lambdaMethodsName.FOLLOW_PLAYER]: [changedInterest],
    [lambdaMethodsName.UNFOLLOW_PLAYER]: [changedInterest],
    [lambdaMethodsName.SET_PLAYER_TARGET]: [changedInterest],
    [lambdaMethodsName.SET_PLAYER_UNTARGET]: [changedInterest],
    [lambdaMethodsName.SET_READ_NEWS]: [{ function: lambdaMethodsName.GET_ALL_READ_NEWS, type: 'add' }],
    [lambdaMethodsName.SET_UNREAD_NEWS]: [
      { function: lambdaMethodsName.GET_ALL_READ_NEWS, type: 'delete', findKeys: ['news_id'] },
    ],
  },
);

/** What the query of that name takes. */
export type LambdaArgument<Name extends QueryName<typeof lambdaMethodsMap>> = ArgumentOf<
  (typeof lambdaMethodsMap)[Name]
>;
