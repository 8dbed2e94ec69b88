import type { MantraRole } from '@/store/records/players';
import type { LineupPlayer } from './LineupPlayer';

/** A player on the pitch. */
export interface Placement<Player extends LineupPlayer> {
  player: Player;
  /** The one that he is fielded in. */
  role: MantraRole;
  /** All that his place accepts. */
  ruoliOccupati: readonly MantraRole[];
}
