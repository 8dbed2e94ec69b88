import { carriedOut } from '../carriedOut';
import type { GameTag } from '../tags';
import { GameRefusal } from './GameRefusal';

export { GameRefusal };

interface GameReply {
  errorCode?: unknown;
  error?: unknown;
  errorText?: string;
}

/** Why the server refused the action, for the person to read; undefined when it was carried out. */
export function refusalOf(reply: unknown): string | undefined {
  const { errorCode, error, errorText } = (reply ?? {}) as GameReply;
  return errorCode || error ? errorText || 'Errore' : undefined;
}

export const isRefused = (reply: unknown) => refusalOf(reply) !== undefined;

/** The answer to what the game has done; it fails with the game's reason when that refuses. */
export async function agreed<Reply>(
  reply: PromiseLike<Reply>,
  /** Reads anew whether it was done, where the answer was lost. */
  isDone: () => PromiseLike<boolean>,
): Promise<Reply | undefined> {
  const answer = await carriedOut(reply, isDone);
  const refusal = refusalOf(answer);
  if (refusal) throw new GameRefusal(refusal);
  return answer;
}

/** Without a reply nobody knows whether the action was carried out, so these tags are fetched again too. */
export function unlessRefused<Tag extends GameTag>(...tags: Tag[]) {
  return (reply: unknown) => (isRefused(reply) ? [] : tags);
}
