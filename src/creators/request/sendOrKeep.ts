import { GameRefusal } from '@/api/game/refusal';
import { translation } from '@/i18n';
import type { AdviceDialogRequest, Numbered } from '@/store/records/requests';
import { closeRequest } from '@/store/slices/appGeneral';
import { store } from '@/store/store';
import { type Question, sendQuestion } from './sendQuestion';

/** Closes the question's dialog once it is sent. Rejects with what the person is to read when it is not. */
export async function sendOrKeep(
  question: Question,
  request: Numbered<AdviceDialogRequest>,
  /** Called when the question is refused behind its closed dialog. */
  keep: () => void,
): Promise<void> {
  try {
    await sendQuestion(question, request);
    store.dispatch(closeRequest(request.number));
  } catch (error) {
    const { createAdviceDialog: open } = store.getState().appGeneral;
    if (open && open.number === request.number) throw error;
    keep();
    throw error instanceof GameRefusal ? error : new GameRefusal(translation.t('question_not_sent_text'));
  }
}
