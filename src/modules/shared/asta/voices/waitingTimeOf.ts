import { numberOf } from '../records/fields';

/** In seconds. */
export const SHORTEST_WAIT = 5;

/** The waiting time that somebody typed: whole seconds, and never fewer than the shortest. */
export const waitingTimeOf = (text: string): number =>
  Math.max(SHORTEST_WAIT, Math.ceil(numberOf(text.replace(',', '.')) ?? 0));
