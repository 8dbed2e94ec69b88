import { openCloneModal } from '@/store/slices/appGeneral';
import { store } from '@/store/store';

/** Starts an edit of the open strategy. Somebody else's cannot be changed: the person is offered a copy. */
export function editOwnStrategy(edit: () => void) {
  const { auth, strategy } = store.getState();
  const open = strategy.strategy;
  if (!open) return;
  if (open.user_id === auth.user?.uid) edit();
  else store.dispatch(openCloneModal(open.strategy_id));
}
