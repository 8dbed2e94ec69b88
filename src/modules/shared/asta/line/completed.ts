/** Rejects for a write that could not even start: it must not pass for one that the server has taken. */
export async function completed(write: PromiseLike<unknown> | undefined): Promise<void> {
  if (!write) throw new Error('The write could not start');
  await write;
}
