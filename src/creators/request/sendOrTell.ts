import { GameRefusal } from '@/api/game/refusal';
import { currentUser } from '@/auth/currentUser';
import { translation } from '@/i18n';
import type { AdviceDialogRequest, Numbered } from '@/store/records/requests';
import { closeRequest, setShowSnackbar } from '@/store/slices/appGeneral';
import { selectCurrentUser } from '@/store/slices/auth';
import { store } from '@/store/store';
import { type Question, sendQuestion } from './sendQuestion';

/**
 * Closes the question's dialog once it is sent. Rejects for the dialog to say why it is not; whoever has closed it
 * by then hears of that elsewhere.
 */
export async function sendOrTell(
  question: Question,
  request: Numbered<AdviceDialogRequest>,
  /** Called when the question is refused behind its closed dialog. */
  keep: () => void,
): Promise<void> {
  const { uid } = currentUser();
  try {
    await sendQuestion(question, request);
    store.dispatch(closeRequest(request.number));
  } catch (error) {
    const { appGeneral, ...state } = store.getState();
    const isOpen = appGeneral.createAdviceDialog && appGeneral.createAdviceDialog.number === request.number;
    if (isOpen) throw error;
    if (selectCurrentUser(state)?.uid !== uid) return;
    keep();
    const message = error instanceof GameRefusal ? error.message : translation.t('question_not_sent_text');
    store.dispatch(setShowSnackbar({ message, failed: true }));
  }
}
