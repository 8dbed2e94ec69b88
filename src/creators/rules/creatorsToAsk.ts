import { settings } from '@/settings';
import type { AdviceRequest, Expert } from '@/store/records/creators';
import { HOUSE_CREATOR_IDS } from '../houseCreators';
import { isExpertLive } from './isExpertLive';
import { momentOf } from './sortAdvice';

/** Whoever is live comes first. The house's editor can be asked only then, its editorial account never. */
export function creatorsToAsk(experts: readonly Expert[], now: number): Expert[] {
  const isLive = (expert: Expert) => isExpertLive(expert, now);
  const shown = experts.filter(
    (expert) =>
      !HOUSE_CREATOR_IDS.includes(expert.expert_id) ||
      (expert.expert_id === settings.houseCreatorIds.editor && isLive(expert)),
  );
  return [...shown.filter(isLive), ...shown.filter((expert) => !isLive(expert))];
}

/** When each creator was last asked during a live, in ms, by `expert_id`. */
export function lastLiveRequests(requests: readonly AdviceRequest[]): Record<string, number> {
  const last: Record<string, number> = {};
  for (const { request_type, creator_id, created_at } of requests) {
    if (request_type !== 'live' || !creator_id) continue;
    last[creator_id] = Math.max(last[creator_id] ?? 0, momentOf(created_at));
  }
  return last;
}
