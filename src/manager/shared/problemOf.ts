import { refusalOf } from '@/api/game/refusal';
import { failureText } from '@/components/MD';

/** Why the game has not carried out an action, for the person to read; nothing when it has. */
export async function problemOf(reply: PromiseLike<unknown>): Promise<string | undefined> {
  try {
    return refusalOf(await reply);
  } catch (error) {
    return failureText(error);
  }
}
