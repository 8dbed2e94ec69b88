import type { AdviceRequest } from '@/store/records/creators';

/** Whether any creator had answered when the request was listed. */
export const isAnswered = ({ num_risposte = '0' }: AdviceRequest) => Number(num_risposte) > 0;
