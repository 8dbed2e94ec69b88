import { failureText } from '@/components/MD';
import { store } from '@/store/store';
import { tellFailure } from '@/store/tellFailure';

const personNow = () => store.getState().auth.user?.uid;

/**
 * For what the page shows as done at once: why it was not is told below the page, wherever the person is by then.
 * Resolves to whether it was done.
 */
export async function orTell(action: PromiseLike<unknown>): Promise<boolean> {
  const person = personNow();
  try {
    await action;
    return true;
  } catch (reason) {
    if (personNow() === person) tellFailure(failureText(reason));
    return false;
  }
}
