import type { FetchBaseQueryError } from '@reduxjs/toolkit/query';
import { GameRefusal } from './game/GameRefusal';
import { isFinal, isRefusal } from './isFinal';

/** In ms: the network that has lost an answer may lose the first questions about it, too. */
const PAUSES = [1000, 2000];

/**
 * A request without an answer may have been carried out all the same, and one that is refused may have been before:
 * `isDone` reads whether it was. It may fail with a `GameRefusal` that says more than the request's own error.
 */
export async function carriedOut<Reply>(
  reply: PromiseLike<Reply>,
  isDone: () => PromiseLike<boolean>,
): Promise<Reply | undefined> {
  try {
    return await reply;
  } catch (error) {
    const isLost = isFinal(error as FetchBaseQueryError, 'mutation');
    if (await isKnownDone(isDone, isLost ? PAUSES : [])) return undefined;
    throw error;
  }
}

/** The same for what makes a record, which `find` looks for among those that there are. */
export async function made<Made>(
  reply: PromiseLike<Made>,
  find: () => PromiseLike<Made | undefined>,
): Promise<Made> {
  let found: Made | undefined;
  const answer = await carriedOut(reply, async () => {
    found = await find();
    return found !== undefined;
  });
  return answer ?? (found as Made);
}

async function isKnownDone(
  isDone: () => PromiseLike<boolean>,
  [pause, ...others]: readonly number[],
): Promise<boolean> {
  try {
    return await isDone();
  } catch (reason) {
    if (reason instanceof GameRefusal) throw reason;
    if (pause === undefined || isRefusal(reason as FetchBaseQueryError)) return false;
    await new Promise((resolve) => setTimeout(resolve, pause));
    return isKnownDone(isDone, others);
  }
}
