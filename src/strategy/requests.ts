import type { ValueEditorRequest } from '@/store/records/requests';
import { openCloneModal, setOpenModal } from '@/store/slices/appGeneral';
import { store } from '@/store/store';

// Table cells ask by the hundred: a hook in each would subscribe each to the store.

export function askForValue(request: ValueEditorRequest): void {
  store.dispatch(setOpenModal(request));
}

/** Of a strategy that the person may not change. */
export function offerCopy(strategy_id: string): void {
  store.dispatch(openCloneModal(strategy_id));
}
