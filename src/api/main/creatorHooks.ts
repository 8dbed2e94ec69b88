/*
 * Gives components one hook for each read or write that concerns creators, advice and private
 * documents. Every hook binds a name from `methodsName` to `useGetData` or `useUpdateData`, so the
 * argument and reply types follow from the endpoint table and the caching happens there. Reads
 * take their argument when they are rendered; writes take theirs when the returned trigger is
 * called.
 */
import type { QueryOptions } from '../dataHooks';
import type { ReplyOf } from '../endpoint';
import type { Steps } from '../transformData';
import { useGetData, useUpdateData } from './generalApi';
import { type MainArgument, type methodsMap, methodsName } from './methodsMap';

/**
 * Goes from an endpoint's name to its row, from the row to its reply, and from there to the steps
 * that fit that reply. A name that is not in `methodsMap` does not compile.
 */
type StepsOf<Name extends keyof typeof methodsMap> = Steps<ReplyOf<(typeof methodsMap)[Name]>>;

/**
 * The write hooks take nothing here: the fields to send are passed to the trigger, so one hook can
 * serve several edits.
 */
export const useCreateCreator = () => useUpdateData(methodsName.CREATE_CREATOR);
export const useUpdateCreator = () => useUpdateData(methodsName.UPDATE_CREATOR);
export const useUpdatePrivateDoc = () => useUpdateData(methodsName.UPDATE_PRIVATE_DOC);
export const useDeletePrivateDoc = () => useUpdateData(methodsName.DELETE_PRIVATE_DOC);
export const useCreateAdviceRequest = () => useUpdateData(methodsName.CREATE_ADVICE_REQUEST);
export const useDeleteAdviceRequest = () => useUpdateData(methodsName.DELETE_ADVICE_REQUEST);
export const useCreateAdviceResponse = () => useUpdateData(methodsName.CREATE_ADVICE_RESPONSE);
export const useUpdateAdviceResponse = () => useUpdateData(methodsName.UPDATE_ADVICE_RESPONSE);

/**
 * The `const` type parameter keeps the steps as literals, so a caller need not write `as const`.
 * Without steps `Chosen` is `undefined`. The `undefined` in the call stands for the endpoint's
 * argument, which this list does not have.
 */
export const useGetExperts = <const Chosen extends StepsOf<'getExperts'> = undefined>(
  steps?: Chosen,
  options?: QueryOptions,
) => useGetData(methodsName.GET_EXPERTS, undefined, steps, options);

export const useGetExpertsSmall = <const Chosen extends StepsOf<'getExpertsSmall'> = undefined>(
  steps?: Chosen,
  options?: QueryOptions,
) => useGetData(methodsName.GET_EXPERTS_SMALL, undefined, steps, options);

export const useGetExpertsGame = <const Chosen extends StepsOf<'getExpertsGame'> = undefined>(
  steps?: Chosen,
  options?: QueryOptions,
) => useGetData(methodsName.GET_EXPERTS_GAME, undefined, steps, options);

/**
 * `undefined` holds the place of the steps, so that `options` arrives as the fourth argument and
 * not as a transformation.
 */
export const useGetCreator = (args: MainArgument<'getCreator'>, options?: QueryOptions) =>
  useGetData(methodsName.GET_CREATOR, args, undefined, options);

export const useGetPublicVideoForCreator = (
  args: MainArgument<'getPublicVideosForCreator'>,
  options?: QueryOptions,
) => useGetData(methodsName.GET_PUBLIC_VIDEOS_FOR_CREATOR, args, undefined, options);

export const useGetPrivateDocs = (args: MainArgument<'getPrivateDocs'>, options?: QueryOptions) =>
  useGetData(methodsName.GET_PRIVATE_DOCS, args, undefined, options);

export const useGetWebsiteViews = () => useGetData(methodsName.GET_WEBSITE_VIEWS, undefined);

export const useGetWeek = () => useGetData(methodsName.GET_WEEK, undefined);

export const useGetAdviceRequests = (args: MainArgument<'getAdviceRequests'>, options?: QueryOptions) =>
  useGetData(methodsName.GET_ADVICE_REQUESTS, args, undefined, options);

/**
 * Takes no user, unlike `useGetAdviceRequests`: the endpoint has no argument, so there is a single
 * cache entry for it.
 */
export const useMyAdviceRequests = () => useGetData(methodsName.GET_MY_ADVICE_REQUESTS, undefined);

export const useGetAdviseResponses = (args: MainArgument<'getAdviceResponses'>, options?: QueryOptions) =>
  useGetData(methodsName.GET_ADVICE_RESPONSES, args, undefined, options);

/**
 * Both the day and the user belong to the argument, so changing either one reads another cache
 * entry.
 */
export const useGetMyAdviceResponses = (args: MainArgument<'getMyAdviceResponses'>, options?: QueryOptions) =>
  useGetData(methodsName.GET_MY_ADVICE_RESPONSES, args, undefined, options);
