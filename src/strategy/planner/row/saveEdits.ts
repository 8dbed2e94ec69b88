/*
 * Saves a cell's new number or choice and then marks the player in the store, which makes the
 * table scroll to him and his row light up.
 */
import { setUpdateElement } from '@/store/slices/appGeneral';
import { store } from '@/store/store';
import { savePlayerStrategy } from '../../savePlayerStrategy';
import type { StrategyColumn, StrategyTableRow } from '../table/StrategyTableRow';
import { choiceEdit, numberEdit } from './edits';

export function saveNumber(row: StrategyTableRow, column: StrategyColumn, typed: number) {
  const change = numberEdit(row, column, typed);
  // A number that the cell already shows is neither sent nor marked.
  if (!change) return;
  savePlayerStrategy(change);
  store.dispatch(setUpdateElement(row.player_id));
}

/** A player whose tier changes goes to that tier's section and is not marked. */
export function saveChoice(row: StrategyTableRow, column: StrategyColumn, picked: number) {
  savePlayerStrategy(choiceEdit(row, column, picked));
  if (column.accessor !== 'fascia_main') store.dispatch(setUpdateElement(row.player_id));
}
