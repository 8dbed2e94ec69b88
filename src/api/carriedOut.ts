/** A request without an answer may have been carried out all the same: `isDone` reads whether it was. */
export async function carriedOut<Reply>(
  reply: PromiseLike<Reply>,
  isDone: () => PromiseLike<boolean>,
): Promise<Reply | undefined> {
  try {
    return await reply;
  } catch (error) {
    if (await Promise.resolve(isDone()).catch(() => false)) return undefined;
    throw error;
  }
}
