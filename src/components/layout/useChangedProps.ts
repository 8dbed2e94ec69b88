/*
 * Logs which values differ from those of the effect's previous run. They are compared by content,
 * so a new object with equal members does not count as a change. A ref carries the last values
 * from run to run, and `deep` adds the members of each changed value, one level down.
 */
import { deepEqual } from 'fast-equals';
import { useEffect, useRef } from 'react';

type Values = Record<string, unknown>;

const isRecord = (value: unknown): value is Values => typeof value === 'object' && value !== null;

/**
 * Keys of both sides count: from `{ a: 1 }` to `{ b: 1 }` gives a and b.
 */
const changedKeys = (before: Values, after: Values) =>
  Object.keys({ ...before, ...after }).filter((key) => !deepEqual(before[key], after[key]));

/** For the search for needless redraws: writes to the console which properties have changed since the last one. */
export function useChangedProps(current: Values, label = '', deep = false) {
  // Starts with the current values, so the first run finds no change.
  const previous = useRef(current);

  useEffect(() => {
    const before = previous.current;
    previous.current = current;
    const changed = changedKeys(before, current);
    if (changed.length === 0) return;
    console.log(label, 'Le seguenti proprietà sono cambiate:', changed);
    if (!deep) return;
    for (const key of changed) logChangedMembers(key, before[key], current[key]);
  }, [current, label, deep]);
}

function logChangedMembers(key: string, before: unknown, after: unknown) {
  if (!isRecord(after)) return;
  const known = isRecord(before) ? before : {};
  for (const member of changedKeys(known, after)) {
    console.log(`${key}.${member}:`, JSON.stringify(known[member]), '→', JSON.stringify(after[member]));
  }
}
