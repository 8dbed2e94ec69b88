import { useState } from 'react';
import {
  useGetAdviceRequests,
  useGetAdviseResponses,
  useGetCreator,
  useGetExperts,
  useGetMyAdviceResponses,
} from '@/api/main/hooks';
import type { MainArgument } from '@/api/main/methodsMap';
import type { AdviceRequest, AdviceResponse, Expert } from '@/store/records/creators';
import type { AuthUser } from '@/store/slices/auth';

export interface Advice {
  experts: readonly Expert[];
  /** The person's own record, if he is a creator. */
  creator?: Expert;
  requests: readonly AdviceRequest[];
  /** Where the requests come from: whoever changes one names it. */
  list: MainArgument<'getAdviceRequests'>;
  myResponses: readonly AdviceResponse[];
  dayResponses: readonly AdviceResponse[];
  rereadResponses: () => void;
}

/** In ms. Polling goes on while another tab is in front. */
const ASKERS_PAUSE = 20_000;
const CREATORS_PAUSE = 5000;

/** Other phones ask and answer, too. */
const fresh = { refetchOnMountOrArgChange: true, refetchOnFocus: true };

/** What was asked and answered for one match day, as far as it concerns the person. */
export function useAdvice({ uid, creator_id }: AuthUser, day: number) {
  const isCreator = Boolean(creator_id);
  const user_id = creator_id || uid;
  const every = (pollingInterval: number) => ({ ...fresh, pollingInterval });
  const forAsker = every(isCreator ? 0 : ASKERS_PAUSE);

  const experts = useGetExperts(undefined, forAsker);
  const own = useGetCreator({ owner_id: uid }, { ...fresh, skip: !isCreator });
  const [creator] = own;
  const list = isCreator
    ? { day, user_id, last_live_time: creator?.last_live_time }
    : { day, user_id, mine: true };
  const requests = useGetAdviceRequests(list, {
    ...every(isCreator ? CREATORS_PAUSE : 0),
    skip: isCreator && !creator,
  });
  const myResponses = useGetMyAdviceResponses({ day, user_id }, fresh);
  const dayResponses = useGetAdviseResponses({ day }, forAsker);

  // Going live asks for another list; until that is there the one before stays.
  const [lastRequests, setLastRequests] = useState(requests[0]);
  if (requests[0] && requests[0] !== lastRequests) setLastRequests(requests[0]);
  const shownRequests = requests[0] ?? lastRequests;

  const needed = isCreator ? [experts, own, myResponses, dayResponses] : [experts, myResponses, dayResponses];
  const missing = [...needed, ...(shownRequests ? [] : [requests])].filter(([data]) => !data);
  // Further tries, which polling makes too, do not take the message away.
  const [hasFailed, setHasFailed] = useState(false);
  if (!hasFailed && missing.some(([, status]) => status === 'rejected')) setHasFailed(true);
  if (hasFailed && missing.length === 0) setHasFailed(false);

  const retry = () =>
    Promise.all(missing.map(([, status, refetch]) => status !== 'uninitialized' && refetch()));

  const [[allExperts], [mine, , rereadMine], [ofDay, , rereadOfDay]] = [experts, myResponses, dayResponses];
  const advice: Advice | undefined =
    allExperts && shownRequests && mine && ofDay
      ? {
          experts: allExperts,
          creator,
          requests: shownRequests,
          list,
          myResponses: mine,
          dayResponses: ofDay,
          rereadResponses: () => {
            rereadMine();
            rereadOfDay();
          },
        }
      : undefined;
  return { advice, retry: hasFailed ? retry : undefined };
}
