import { HOUSE_CREATOR_IDS } from '../houseCreators';
import type { AdviceEntry } from './adviceRecords';

/** Askers take back what nobody has answered; creators dismiss what was asked of them alone, the house anything. */
export function mayDelete(
  { request_type, response }: AdviceEntry,
  isMine: boolean,
  creator_id: string | null | undefined,
): boolean {
  if (isMine && !response) return true;
  if (!creator_id) return false;
  return request_type !== 'public' || HOUSE_CREATOR_IDS.includes(creator_id);
}
