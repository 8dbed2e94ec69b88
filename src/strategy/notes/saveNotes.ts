import type { PlayerStrategy } from '@/store/records/strategies';
import { closeRequest, setUpdateElement, updatePlayerStrategyDialogModal } from '@/store/slices/appGeneral';
import { store } from '@/store/store';
import { savePlayerStrategy } from '../savePlayerStrategy';
import { spinnerShown } from '../values/spinnerShown';

/** Also after the person has closed the dialog: the tags were confirmed. Then closes `request`. */
export async function saveNotes(entry: PlayerStrategy, request: number) {
  const { player_id, strategy_id, notes } = entry;
  await spinnerShown();
  savePlayerStrategy({ player_id, strategy_id, notes });
  store.dispatch(updatePlayerStrategyDialogModal(entry));
  store.dispatch(setUpdateElement(player_id));
  store.dispatch(closeRequest(request));
}
