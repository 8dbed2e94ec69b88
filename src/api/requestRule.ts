import {
  type BaseQueryFn,
  type FetchArgs,
  type FetchBaseQueryError,
  type FetchBaseQueryMeta,
  fetchBaseQuery,
  retry,
} from '@reduxjs/toolkit/query/react';
import { LONGEST_REQUEST } from '@/platform/http';
import type { AuthState } from '@/store/slices/auth';
import { isFinal, isRefusal } from './isFinal';
import { outlivingRequests } from './outlivingRequests';
import { tokenService } from './tokenService';

export type Request = BaseQueryFn<FetchArgs, unknown, FetchBaseQueryError, object, FetchBaseQueryMeta>;

const bearerIn = (state: unknown) => (state as { auth: AuthState }).auth.token;

/** 100 ms, then twice as long each time. */
const backoff = (attempt: number) => new Promise<void>((resolve) => setTimeout(resolve, 50 * 2 ** attempt));

/** A gateway may refuse with a page instead of JSON; what counts is its status all the same. */
function statusFirst(error: FetchBaseQueryError): FetchBaseQueryError {
  if (error.status !== 'PARSING_ERROR' || error.originalStatus < 300) return error;
  return { status: error.originalStatus, data: error.data };
}

/** What is to be deleted and is not there has been deleted: by a request without a reply, or on another phone. */
const isDeletion = ({ url }: FetchArgs) => url.includes('/delete');

/** How every request of the three clients is sent: with the bearer, renewed when refused, and tried again. */
export function requestRule(baseUrl: string, furtherAttempts: number): Request {
  const send = outlivingRequests(fetchBaseQuery({ baseUrl, timeout: LONGEST_REQUEST }));

  const attempt: Request = async (request, api, extraOptions) => {
    const bearer = bearerIn(api.getState());
    const headers = {
      accept: 'application/json',
      ...(bearer ? { authorization: `Bearer ${bearer}`, 'content-type': 'application/json' } : {}),
    };
    const reply = await send({ ...request, headers }, api, extraOptions);
    if (!reply.error) return reply;

    const error = statusFirst(reply.error);
    if (error.status === 404 && isRefusal(error) && isDeletion(request))
      return { data: null, meta: reply.meta };
    if (isFinal(error, api.type)) retry.fail(error, reply.meta);
    if (error.status === 401) {
      const present = bearerIn(api.getState());
      const renewedMeanwhile = present && present !== bearer;
      if (!renewedMeanwhile) {
        // Nobody is signed in here; what is stored may be another tab's sign-in.
        if (!bearer) retry.fail(error, reply.meta);
        await tokenService.refreshToken(api.dispatch, bearer).catch(() => retry.fail(error, reply.meta));
      }
    }
    return { error, meta: reply.meta };
  };

  return retry(attempt, { maxRetries: furtherAttempts, backoff });
}
