/** What other phones and older versions of the app write can have any shape. */
export type Fields = Record<string, unknown>;

/** An empty record for anything else, lists included. */
export const fieldsOf = (value: unknown): Fields =>
  typeof value === 'object' && value !== null && !Array.isArray(value) ? (value as Fields) : {};

export const textOf = (value: unknown): string | null => (typeof value === 'string' && value ? value : null);

/** Reads figures that were typed, too. */
export function numberOf(value: unknown): number | null {
  const number = typeof value === 'string' && value.trim() ? Number(value) : value;
  return typeof number === 'number' && Number.isFinite(number) ? number : null;
}

/** In ms from 1970: no date lies further away, and none can be made of such a time. */
const FURTHEST = 8.64e15;

export function timeOf(value: unknown): number | null {
  const time = numberOf(value);
  return time !== null && Math.abs(time) <= FURTHEST ? time : null;
}

export const oneOf = <Choice extends string>(choices: readonly Choice[], value: unknown): Choice | null =>
  choices.find((choice) => choice === value) ?? null;

/** The database gives a list with gaps as a record by index. */
export function listOf(value: unknown): unknown[] {
  const members = Array.isArray(value) ? value : Object.values(fieldsOf(value));
  return members.filter((member) => member !== null && member !== undefined);
}
