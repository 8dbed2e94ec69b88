/*
 * Gives the empty state for creators, their videos and the advice people ask of them.
 */
import type { PrivateDoc } from '@/api/main/creators';
import type { AdviceRequest, AdviceResponse, Expert, PublicVideo } from '@/store/records/creators';

type StoredExpert = Expert & { owner_id: string };

/**
 * A function, so that each call gives new containers.
 */
export const emptyCreators = () => ({
  /** By `expert_id`. */
  experts: {} as Record<string, StoredExpert>,
  /** By the creator's `expert_id`. */
  publicVideos: {} as Record<string, PublicVideo[]>,
  privateDocs: [] as PrivateDoc[],
  adviceRequests: [] as AdviceRequest[],
  adviceResponses: [] as AdviceResponse[],
});
