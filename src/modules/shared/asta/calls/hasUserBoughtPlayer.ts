/*
 * Looks for one purchase that matches both the team and the player; a list that is null counts as
 * no match.
 */
import type { Purchase } from '@/store/records/auctions';
import { isMine } from '../selectors';

export const hasUserBoughtPlayer = (
  purchases: readonly Purchase[] | null,
  fantateam_id: string | null | undefined,
  player_id: string | null | undefined,
): boolean =>
  purchases?.some(
    (purchase) => isMine(purchase.fantateam_id, fantateam_id) && purchase.player_id === player_id,
  ) ?? false;
