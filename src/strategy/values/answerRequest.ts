import { setOpenModal } from '@/store/slices/appGeneral';
import { store } from '@/store/store';
import { spinnerShown } from './spinnerShown';

export interface PickerAnswer {
  /** In the shape of a selection event. */
  e: { target: { value: number | string } };
}

export interface AmountAnswer {
  prov: number;
}

export const closeDialog = () => store.dispatch(setOpenModal(false));

/** Answers the open request. Nobody hears of it if the person closes the dialog before it is delivered. */
export async function answerRequest(kind: string, answer: unknown) {
  const { modalCallback, modalData } = store.getState().appGeneral;
  await spinnerShown();
  const held = store.getState().appGeneral;
  if (held.modalCallback !== modalCallback || held.modalData !== modalData) return;
  closeDialog();
  modalCallback?.(kind, answer);
}
