import { fieldOf } from './fieldOf';
import type { PlayerTableRow } from './PlayerTableRow';

const PLAYER = 'player_id';

/** A row that the field does not identify goes by its place. */
export const keyOf = (row: PlayerTableRow, index: number, mainId = PLAYER) =>
  String(fieldOf(row, mainId) ?? `index_${index}`);

export const isChosen = (row: PlayerTableRow, chosen: readonly unknown[] = [], mainId = PLAYER) =>
  chosen.includes(fieldOf(row, mainId));
