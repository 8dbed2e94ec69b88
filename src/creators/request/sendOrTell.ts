import { currentUser } from '@/auth/currentUser';
import { failureText } from '@/components/MD';
import type { AdviceDialogRequest, Numbered } from '@/store/records/requests';
import { closeRequest, setShowSnackbar } from '@/store/slices/appGeneral';
import { selectCurrentUser } from '@/store/slices/auth';
import { store } from '@/store/store';
import { type Question, sendQuestion } from './sendQuestion';

/**
 * Closes the question's dialog once it is sent. Rejects for the dialog to say why it is not; whoever has closed it
 * by then hears of that elsewhere.
 */
export async function sendOrTell(question: Question, request: Numbered<AdviceDialogRequest>): Promise<void> {
  const { uid } = currentUser();
  try {
    await sendQuestion(question, request);
    store.dispatch(closeRequest(request.number));
  } catch (error) {
    const { appGeneral, ...state } = store.getState();
    const isOpen = appGeneral.createAdviceDialog && appGeneral.createAdviceDialog.number === request.number;
    if (isOpen) throw error;
    if (selectCurrentUser(state)?.uid !== uid) return;
    store.dispatch(setShowSnackbar({ message: failureText(error), failed: true }));
  }
}
