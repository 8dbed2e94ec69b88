/*
 * Turns what was entered in a cell into the change to be saved, always with both ids of the entry.
 * Nothing is stored or sent here.
 */
import { fieldOf } from '@/players/table/fieldOf';
import type { PlayerStrategy } from '@/store/records/strategies';
import { tierField } from '../../playerTier';
import { priceChange } from '../../priceChange';
import { INPUT_TYPES } from '../table/cellTypes';
import type { StrategyColumn, StrategyTableRow } from '../table/StrategyTableRow';

/** What a number typed into a cell changes; nothing when the cell shows it already. */
export function numberEdit(
  row: StrategyTableRow,
  { accessor, cellProps }: StrategyColumn,
  typed: number,
): PlayerStrategy | undefined {
  const { player_id, strategy_id, totalBudget, isInRoom } = row;
  // Compares the number as typed, before it is cut or limited.
  if (fieldOf(row, accessor) === typed) return undefined;

  const { inputType, min = -Infinity, max = Infinity } = cellProps;
  const isDecimal = inputType === INPUT_TYPES.PERCENTAGE || inputType === INPUT_TYPES.REAL;
  const number = isDecimal ? typed : Math.trunc(typed);
  // Zero skips the limits: with a least value of 1, 0 stays 0 but -3 becomes 1. Outside
  // percentages and reals, 0.4 has been cut to 0 before this.
  const value = number ? Math.min(Math.max(number, min), max) : 0;
  const isShare = inputType === INPUT_TYPES.PERCENTAGE;
  const change = isShare ? { perc_price: value } : priceChange(value, totalBudget, isInRoom);
  return { player_id, strategy_id, ...change };
}

/** What a tier or an index picked from a list changes. */
export function choiceEdit(
  { player_id, strategy_id, main }: StrategyTableRow,
  { accessor, cellProps }: StrategyColumn,
  picked: number,
): PlayerStrategy {
  const { isMantra, role = '' } = cellProps;
  const tier = isMantra ? tierField(role, main.mantra_roles) : 'fascia';
  // Under mantra rules the tier's field depends on the column's role and the player's roles; an
  // index goes into the field that its column names.
  const field = accessor === 'fascia_main' ? tier : accessor;
  return { player_id, strategy_id, [field]: picked };
}
