import type { AdviceDialogRequest } from '@/store/records/requests';
import type { AdviceType, Exchange } from './adviceData';
import type { Ballot } from './ballot';
import type { Question } from './sendQuestion';

/** What the person has put together. */
interface Draft {
  request: AdviceDialogRequest;
  ids: Pick<Question, 'id' | 'advice_id'>;
  adviceType?: AdviceType;
  comment: string;
  exchange: Exchange;
  /** There is none without a team. */
  ballot?: Ballot;
}

/** Refused after its dialog had been closed, or left for a league to ask about: its dialog is gone by then. */
let unsent: Draft | undefined;

export function keepUnsent(draft: Draft | undefined): void {
  unsent = draft;
}

/** There again when the same person asks the same creators, be it for the next match day. */
export function findUnsent({ user_id, request_type, creator }: AdviceDialogRequest): Draft | undefined {
  const { request } = unsent ?? {};
  const isSame =
    request?.user_id === user_id &&
    request.request_type === request_type &&
    request.creator?.expert_id === creator?.expert_id;
  return isSame ? unsent : undefined;
}
