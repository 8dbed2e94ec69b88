import type { PictureSource } from '@/components/MD';
import type { PlayerTableRow } from '@/players/table/PlayerTableRow';

/** What a card shows: a player or, with a `type` of its own, one of the club's structures. */
export interface CardPlayer extends Partial<PlayerTableRow> {
  /** What a transfer costs now. */
  actual_fvm?: number | null;
  /** Of a structure. */
  image?: PictureSource;
}

export const isStructure = ({ type }: CardPlayer) => Boolean(type) && type !== 'player';
