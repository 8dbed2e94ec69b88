import type { BRVCredits } from '@/api/game/team';
import type { BRVInfo } from '@/store/records/game';
import { TOTAL_CREDITS } from '../core/rules/gameConstants';

/** May be negative. A manager without a budget of his own has the usual one. */
export const creditsLeft = (info: Pick<BRVInfo, 'max_credits'> | null | undefined, credits: BRVCredits) =>
  (info?.max_credits || TOTAL_CREDITS) - credits.used_credits;
