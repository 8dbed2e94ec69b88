import type { BRVTrainingSession } from '@/api/game/development';
import type { GameDay } from '@/store/records/matches';
import { END_DAY, LAST_MATCH_DAY } from '../../core/rules/gameConstants';

/** "closed": the match day has begun without a training. "over": there is none any more this season. */
export type TrainingState = 'over' | 'completed' | 'open' | 'closed';

/** A manager without a training has none to show yet. */
export function trainingState(
  training: BRVTrainingSession | null,
  { day, end_current_transfer_market }: GameDay,
  now: number,
): TrainingState {
  if (day >= END_DAY) return 'over';
  if (training?.end_date) return 'completed';
  if (Date.parse(end_current_transfer_market ?? '') > now) return 'open';
  return day === LAST_MATCH_DAY ? 'over' : 'closed';
}
