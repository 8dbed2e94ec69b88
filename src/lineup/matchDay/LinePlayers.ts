import type { PlayerWithStats } from '@/store/records/players';
import type { PitchLine } from '../modules/pitchLines';

/** A real club's eleven, each line from left to right. A place is empty when its player is not known. */
export type LinePlayers<Player extends PlayerWithStats = PlayerWithStats> = Record<
  PitchLine,
  (Player | undefined)[]
>;
