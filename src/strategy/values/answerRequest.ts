import type { Numbered } from '@/store/records/requests';
import { closeRequest } from '@/store/slices/appGeneral';
import { store } from '@/store/store';
import { spinnerShown } from './spinnerShown';

/** Nobody hears of the answer if the request is closed or replaced before it is delivered. */
export async function answerRequest<Answer>(
  { number, callback }: Numbered<{ callback?: (answer: Answer) => void }>,
  answer: NoInfer<Answer>,
) {
  await spinnerShown();
  const { openModal } = store.getState().appGeneral;
  if (!openModal || openModal.number !== number) return;
  store.dispatch(closeRequest(number));
  callback?.(answer);
}
