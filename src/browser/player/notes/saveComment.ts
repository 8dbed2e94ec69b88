/*
 * Puts the entry with its new comment into the store first, then saves the comment under the
 * entry's two ids, and marks the player for an update without awaiting the save.
 */
import type { PlayerStrategy } from '@/store/records/strategies';
import { setUpdateElement, updatePlayerStrategyDialogModal } from '@/store/slices/appGeneral';
import { store } from '@/store/store';
import { savePlayerStrategy } from '@/strategy/savePlayerStrategy';

export function saveComment(entry: PlayerStrategy, comment: string): void {
  const { player_id, strategy_id } = entry;
  store.dispatch(updatePlayerStrategyDialogModal({ ...entry, comment }));
  savePlayerStrategy({ player_id, strategy_id, comment });
  store.dispatch(setUpdateElement(player_id));
}
