/*
 * Defines the endpoint rows for creators, their videos and documents, and the advice that users
 * request and creators give. Replies are read by the small readers near the top before they reach
 * the cache. Writes on documents and on a new creator reload the tagged reads, while going live
 * and writing responses change cached data through patches. Advice requests use both ways, since
 * they show in a list kept by day and user and in the untagged-by-day list of one's own.
 */
import type {
  AdviceRequest,
  AdviceResponse,
  CreatorDoc,
  Expert,
  PublicVideo,
} from '@/store/records/creators';
import { rowsTagged, withPatches } from '../endpoint';
import { list, listOf, present, record } from '../replies';
import type { MainTag } from '../tags';

/**
 * The literal values become the endpoint names through the computed keys below, and the hooks
 * refer to them as text, as in `'getExperts'`. Renaming a value changes the endpoint's name for
 * its callers too.
 */
export const creatorNames = {
  GET_EXPERTS: 'getExperts',
  GET_EXPERTS_SMALL: 'getExpertsSmall',
  GET_EXPERTS_GAME: 'getExpertsGame',
  GET_CREATOR: 'getCreator',
  CREATE_CREATOR: 'createCreator',
  UPDATE_CREATOR: 'updateCreator',
  GET_PUBLIC_VIDEOS_FOR_CREATOR: 'getPublicVideosForCreator',
  GET_PRIVATE_DOCS: 'getPrivateDocs',
  UPDATE_PRIVATE_DOC: 'updatePrivateDoc',
  DELETE_PRIVATE_DOC: 'deletePrivateDoc',
  GET_WEBSITE_VIEWS: 'getWebsiteViews',
  GET_WEEK: 'getWeek',
  GET_ADVICE_REQUESTS: 'getAdviceRequests',
  GET_MY_ADVICE_REQUESTS: 'getMyAdviceRequests',
  CREATE_ADVICE_REQUEST: 'createAdviceRequest',
  DELETE_ADVICE_REQUEST: 'deleteAdviceRequest',
  GET_ADVICE_RESPONSES: 'getAdviceResponses',
  GET_MY_ADVICE_RESPONSES: 'getMyAdviceResponses',
  CREATE_ADVICE_RESPONSE: 'createAdviceResponse',
  UPDATE_ADVICE_RESPONSE: 'updateAdviceResponse',
} as const;

interface OwnerKey {
  /** The user id of the creator's account. */
  owner_id: string;
}

interface CreatorKey {
  /** The creator's `expert_id`. */
  creator_id: string;
}

/**
 * Needs both keys: `owner_id` is also what `getCreator` was asked with, so the patch uses it to
 * find the cached creator.
 */
type LiveChange = OwnerKey &
  CreatorKey & {
    /**
     * Not optional, so ending a live session means sending null explicitly; leaving the field out
     * does not compile.
     */
    is_live: 'live' | null;
    /** Now, in ms, when going live. */
    last_live_time?: number;
  };

/**
 * `creator_id` and `type` form the argument of the list, so a creator's videos and files are
 * cached apart. Both lists carry the tag `PrivateDocs`, and a write renews whichever is in use.
 */
export interface PrivateDoc extends CreatorDoc, CreatorKey {
  id: string;
  type: 'video' | 'file';
}

/**
 * The whole object is the cache key. A user reads with `{ day: 24, user_id: 'u1', mine: true }`, a
 * creator with `{ day: 24, user_id: 'e1', last_live_time: 1000 }`. When that time becomes 2000 the
 * key is a new one, and so the list is fetched again.
 */
interface RequestList {
  day: number;
  /** A user's id, or the `expert_id` of a creator who looks for requests to answer. */
  user_id: string;
  /** True for a user, absent for a creator. */
  mine?: boolean;
  /** The creator's own, absent for a user: the list loads anew when the creator goes live. */
  last_live_time?: Expert['last_live_time'];
}

interface ResponseList {
  day: number;
  /** A creator's `expert_id`, or a user's id. */
  user_id: string;
}

/** Whoever has asked may have left since. */
const adviceRequest = record<AdviceRequest>({
  advice_id: present,
  advice_data: present,
  // Replaces a missing asker with an object whose fields are null, so a screen can read
  // `app_user.username` without first checking `app_user`.
  app_user: (asker) => (asker ?? { username: null, profile_image: null }) as AdviceRequest['app_user'],
});
/**
 * Used for both response lists, so a response has to meet the same demands whichever way it is
 * read.
 */
const adviceResponse = record<AdviceResponse>({ advice_id: present, response_data: present });

const { query, mutation } = rowsTagged<MainTag>();

/**
 * In the patches, `params` names the fields that select a cached list and `findKeys` those that
 * select a row in it. A mutation must therefore carry the list's fields besides its own. Creating
 * a request uses `day`, `user_id` and `mine`, which is how a user's list is keyed. Deleting one
 * also uses `last_live_time`, because a creator's list has it in its key and would not be found
 * without it. A new parameter on a patched list has to be added to its patches as well.
 */
export const creatorEndpoints = withPatches(
  {
    [creatorNames.GET_EXPERTS]: query<void, Expert[]>({ url: 'experts', reply: list }),
    [creatorNames.GET_EXPERTS_SMALL]: query<void, Pick<Expert, 'expert_id' | 'name' | 'profile_image'>[]>({
      url: 'experts_small',
      reply: list,
    }),
    [creatorNames.GET_EXPERTS_GAME]: query<void, Expert[]>({ url: 'experts-game', reply: list }),
    [creatorNames.GET_CREATOR]: query<OwnerKey, Expert>({
      url: '/get-creator',
      reply: record({ expert_id: present }),
      tags: ['Creator'],
    }),
    [creatorNames.CREATE_CREATOR]: mutation<Pick<Expert, 'name' | 'description' | 'socials'>, Expert>({
      url: '/create-expert',
      invalidatesTags: ['Creator'],
    }),
    [creatorNames.UPDATE_CREATOR]: mutation<LiveChange>({ url: '/update-expert' }),
    [creatorNames.GET_PUBLIC_VIDEOS_FOR_CREATOR]: query<CreatorKey, PublicVideo[]>({
      url: '/creator/public-video',
      reply: list,
    }),
    [creatorNames.GET_PRIVATE_DOCS]: query<Pick<PrivateDoc, 'creator_id' | 'type'>, PrivateDoc[]>({
      url: '/creator/private-docs',
      reply: list,
      tags: ['PrivateDocs'],
    }),
    [creatorNames.UPDATE_PRIVATE_DOC]: mutation<PrivateDoc>({
      url: '/creator/update-private-doc',
      invalidatesTags: ['PrivateDocs'],
    }),
    [creatorNames.DELETE_PRIVATE_DOC]: mutation<Pick<PrivateDoc, 'id'>>({
      url: '/creator/delete-private-doc',
      invalidatesTags: ['PrivateDocs'],
    }),
    [creatorNames.GET_WEBSITE_VIEWS]: query<void, { people: number }>({
      url: '/get-people-for-creator',
      reply: record({ people: present }),
    }),
    [creatorNames.GET_WEEK]: query<void, { weekStart: string; weekEnd: string }>({
      url: '/advice/week',
      reply: record({ weekStart: present, weekEnd: present }),
    }),
    [creatorNames.GET_ADVICE_REQUESTS]: query<RequestList, AdviceRequest[]>({
      url: '/advice-requests',
      reply: listOf(adviceRequest),
    }),
    [creatorNames.GET_MY_ADVICE_REQUESTS]: query<void, AdviceRequest[]>({
      url: '/advice-requests/mine',
      reply: listOf(adviceRequest),
      tags: ['MyAdviceRequests'],
    }),
    [creatorNames.CREATE_ADVICE_REQUEST]: mutation<AdviceRequest>({
      url: '/advice-request/create',
      invalidatesTags: ['MyAdviceRequests'],
    }),
    /** Takes the fields of the list that shows the request, too. */
    [creatorNames.DELETE_ADVICE_REQUEST]: mutation<RequestList & Pick<AdviceRequest, 'id'>>({
      url: '/advice-request/delete',
      invalidatesTags: ['MyAdviceRequests'],
    }),
    [creatorNames.GET_ADVICE_RESPONSES]: query<{ day: number }, AdviceResponse[]>({
      url: '/advice-responses',
      reply: listOf(adviceResponse),
    }),
    [creatorNames.GET_MY_ADVICE_RESPONSES]: query<ResponseList, AdviceResponse[]>({
      url: '/advice-responses/mine',
      reply: listOf(adviceResponse),
    }),
    [creatorNames.CREATE_ADVICE_RESPONSE]: mutation<AdviceResponse>({ url: '/advice-response/create' }),
    [creatorNames.UPDATE_ADVICE_RESPONSE]: mutation<AdviceResponse>({ url: '/advice-response/update' }),
  },
  {
    [creatorNames.UPDATE_CREATOR]: [
      {
        function: creatorNames.GET_CREATOR,
        type: 'update_or_add',
        findKeys: ['owner_id'],
        params: ['owner_id'],
      },
    ],
    [creatorNames.CREATE_ADVICE_REQUEST]: [
      { function: creatorNames.GET_ADVICE_REQUESTS, type: 'add', params: ['day', 'user_id', 'mine'] },
    ],
    [creatorNames.DELETE_ADVICE_REQUEST]: [
      {
        function: creatorNames.GET_ADVICE_REQUESTS,
        type: 'delete',
        findKeys: ['id'],
        params: ['day', 'user_id', 'mine', 'last_live_time'],
      },
    ],
    [creatorNames.CREATE_ADVICE_RESPONSE]: [
      { function: creatorNames.GET_MY_ADVICE_RESPONSES, type: 'add', params: ['day', 'user_id'] },
    ],
    [creatorNames.UPDATE_ADVICE_RESPONSE]: [
      {
        function: creatorNames.GET_MY_ADVICE_RESPONSES,
        type: 'update',
        findKeys: ['id'],
        params: ['day', 'user_id'],
      },
    ],
  },
);
