import type { PlayerStrategy } from '@/store/records/strategies';
import { setUpdateElement, updatePlayerStrategyDialogModal } from '@/store/slices/appGeneral';
import { store } from '@/store/store';
import { withoutComment } from '../notes/commentNote';
import { withShare } from '../priceChange';
import { savePlayerStrategy } from '../savePlayerStrategy';
import { type EditedValue, playerValueChange } from './playerValueChange';

/** Saves a number that was picked on a player's sheet; the sheet and his row in the table follow. */
export function savePlayerValue(
  entry: PlayerStrategy,
  field: EditedValue,
  picked: number,
  credits: number,
  isInRoom?: boolean,
) {
  if (entry[field] === picked) return;
  const change = playerValueChange(entry, field, picked, credits, isInRoom);
  const notes = withoutComment(entry.notes ?? []);
  store.dispatch(updatePlayerStrategyDialogModal({ ...entry, notes, ...withShare(change, credits) }));
  savePlayerStrategy(change);
  store.dispatch(setUpdateElement(entry.player_id));
}
