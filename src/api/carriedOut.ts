/** In ms: the network that has lost an answer may lose the first questions about it, too. */
const PAUSES = [1000, 2000];

/** A request without an answer may have been carried out all the same: `isDone` reads whether it was. */
export async function carriedOut<Reply>(
  reply: PromiseLike<Reply>,
  isDone: () => PromiseLike<boolean>,
): Promise<Reply | undefined> {
  try {
    return await reply;
  } catch (error) {
    if (await isKnownDone(isDone, PAUSES)) return undefined;
    throw error;
  }
}

async function isKnownDone(
  isDone: () => PromiseLike<boolean>,
  [pause, ...others]: readonly number[],
): Promise<boolean> {
  try {
    return await isDone();
  } catch {
    if (pause === undefined) return false;
    await new Promise((resolve) => setTimeout(resolve, pause));
    return isKnownDone(isDone, others);
  }
}
