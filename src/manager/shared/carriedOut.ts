/** A request without an answer may have been carried out all the same: `isDone` reads whether it was. */
export async function carriedOut(
  reply: PromiseLike<unknown>,
  isDone: () => PromiseLike<boolean>,
): Promise<unknown> {
  try {
    return await reply;
  } catch (error) {
    if (await Promise.resolve(isDone()).catch(() => false)) return undefined;
    throw error;
  }
}
