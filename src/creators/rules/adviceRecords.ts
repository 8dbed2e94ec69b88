import type { AdviceRequest, AdviceResponse } from '@/store/records/creators';

/** A request as the lists show it; one that several creators have answered stands there once for each answer. */
export type AdviceEntry = AdviceRequest & { response?: AdviceResponse };

/** What a creator has chosen to see. Users always see what they have asked themselves. */
export interface AdviceFilter {
  premium: AdviceRequest['request_type'];
  /** "tutti" stands alone. */
  adviceType: ('tutti' | AdviceRequest['advice_type'])[];
  adviceState: 'pending' | 'complete' | 'mine';
}
