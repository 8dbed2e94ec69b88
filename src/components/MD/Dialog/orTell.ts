import { GameRefusal } from '@/api/game/refusal';
import { crashReporter } from '@/platform/crashReporter';
import { store } from '@/store/store';
import { tellFailure } from '@/store/tellFailure';
import { failureText } from './failureText';

const personNow = () => store.getState().auth.user?.uid;

/**
 * Follows an action and resolves to whether it was done. Why it was not is told in the app-wide snackbar, wherever the
 * person is by then, unless `show` has a better place for it.
 */
export async function orTell(
  action: PromiseLike<unknown>,
  show: (reason: string) => boolean = () => false,
): Promise<boolean> {
  const person = personNow();
  try {
    await action;
    return true;
  } catch (reason) {
    if (!(reason instanceof GameRefusal)) {
      crashReporter.report('What was asked for could not be done', reason);
    }
    const text = failureText(reason);
    if (!show(text) && personNow() === person) tellFailure(text);
    return false;
  }
}
