import { useState } from 'react';

export interface Keyed {
  /** 0 is an id too. */
  id?: string | number | null;
  /** Stands for the id of an entry without one. */
  value?: unknown;
}

export const keyOf = ({ id, value }: Keyed) => (id === undefined ? value : id);

/** An id, or a record that carries it. */
function readKey(given: unknown): unknown {
  return typeof given === 'object' && given !== null && 'id' in given ? given.id : given;
}

function indexOfKey(entries: readonly Keyed[], key: unknown): number {
  const index = entries.findIndex((entry) => keyOf(entry) === key);
  if (index >= 0 || key !== undefined) return index;
  return entries.length > 0 && entries.every(({ id }) => id === undefined) ? 0 : -1;
}

/**
 * The place of the selected entry, -1 without one, and the way to select another. What counts is the entry's
 * key: the selection follows it when the entries change, until the caller gives another value.
 */
export function useSelectedIndex(entries: readonly Keyed[], value: unknown) {
  const givenKey = readKey(value);
  const [lastGiven, setLastGiven] = useState(givenKey);
  const [selected, setSelected] = useState(givenKey);
  if (!Object.is(lastGiven, givenKey)) {
    setLastGiven(givenKey);
    setSelected(givenKey);
  }
  return [indexOfKey(entries, selected), (entry: Keyed) => setSelected(keyOf(entry))] as const;
}
