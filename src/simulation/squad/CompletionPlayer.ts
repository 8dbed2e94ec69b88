import type { ClassicRole } from '@/store/records/players';
import type { PlayerStrategy } from '@/store/records/strategies';

/** Whom the completion may put into a squad. */
export interface CompletionPlayer {
  id: string;
  player_name: string;
  /** The role that he has in the strategy. */
  role: ClassicRole;
  /** His club's short name. */
  team: string;
  /** In whole credits; 0 when the strategy plans none for him. */
  price: number;
  /** Absent when the strategy says nothing of him. */
  fascia?: number;
  /** He is one of the strategy's targets. */
  obiettivo?: PlayerStrategy['target'];
  /** Stars, 0 to 5. */
  rating: number;
}
