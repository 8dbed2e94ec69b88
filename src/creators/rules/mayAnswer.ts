import type { AuthUser } from '@/store/slices/auth';
import type { AdviceEntry } from './adviceRecords';

/** Whether the person can write an answer, or change the one that is there: nobody changes another's. */
export function mayAnswer(
  { request_user_id, response }: AdviceEntry,
  { uid, creator_id }: Pick<AuthUser, 'uid' | 'creator_id'>,
): boolean {
  if (!creator_id || request_user_id === uid) return false;
  return !response || response.response_user_id === creator_id;
}
