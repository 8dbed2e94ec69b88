/*
 * Joins requests with their answers into one flat list. The filter first decides which requests
 * are kept by advice_id, then the answers look up their request there, and what no answer claimed
 * counts as unanswered. The state picks the result: answers alone, unanswered requests alone, or
 * for the asker both.
 */
import { unwrap } from '@/plain/rows';
import type { AdviceRequest, AdviceResponse, Expert } from '@/store/records/creators';
import type { AuthUser } from '@/store/slices/auth';
import type { AdviceEntry, AdviceFilter } from './adviceRecords';
import { isAnswered } from './isAnswered';

/**
 * The requests that the filter asks for. One that is answered stands there once for each answer, as the creator's
 * who wrote it.
 */
export function getAdviceList(
  requests: readonly AdviceRequest[],
  filter: AdviceFilter,
  myResponses: readonly AdviceResponse[],
  /** May hold the user's own answers again. */
  dayResponses: readonly AdviceResponse[],
  { uid }: Pick<AuthUser, 'uid'>,
  creators: readonly Expert[],
): AdviceEntry[] {
  const { adviceState } = filter;
  const isOwnList = adviceState === 'mine';
  const creatorsById = unwrap(creators, 'expert_id');
  // Works on a copy, so the request passed in keeps its own app_user. Without a matching creator
  // the request comes back as it is.
  const asCreators = (request: AdviceRequest, creator_id: string | null | undefined): AdviceRequest => {
    const creator = creatorsById[creator_id ?? ''];
    if (!creator) return request;
    return {
      ...request,
      app_user: { username: creator.name, profile_image: creator.profile_image ?? null },
    };
  };

  const asked = new Map<string, AdviceRequest>();
  for (const request of requests) {
    const isMine = request.request_user_id === uid;
    // The asker's list skips passes(), so the chosen audience and kind have no effect on it.
    if (isOwnList && isMine) asked.set(request.advice_id, asCreators(request, request.creator_id));
    if (!isOwnList && !isMine && passes(request, filter)) asked.set(request.advice_id, request);
  }

  // Compared by the answer's id and not by advice_id, so that answers of several creators to one
  // request all stay.
  const written = new Set(myResponses.map(({ id }) => id));
  const answeredByMe = new Set(myResponses.map(({ advice_id }) => advice_id));
  const others = dayResponses.filter(
    ({ id, advice_id }) => !written.has(id) && !(isOwnList && answeredByMe.has(advice_id)),
  );
  const entries = [...myResponses, ...others].flatMap((response) => {
    const request = asked.get(response.advice_id);
    return request ? { ...asCreators(request, response.response_user_id), response } : [];
  });
  if (adviceState === 'complete') return entries;

  // Has to wait until the entries are built, because several answers may look up the same request.
  for (const { advice_id } of entries) asked.delete(advice_id);
  const unanswered = [...asked.values()];
  return isOwnList ? [...unanswered, ...entries] : unanswered.filter((request) => !isAnswered(request));
}

function passes({ advice_type, request_type }: AdviceRequest, { adviceType, premium }: AdviceFilter) {
  return request_type === premium && (adviceType.includes('tutti') || adviceType.includes(advice_type));
}
