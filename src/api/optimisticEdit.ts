import type { CachePatch } from './endpoint';
import { updateDraft } from './updateDraft';

export interface CachedValue {
  read(): unknown;
  write(value: unknown): void;
}

/** Ends an edit's time in flight. */
export interface ShownEdit {
  /** The server has it. */
  confirm(): void;
  undo(): void;
  /** Whether a reply that came since has taken the place of the value with the edit. */
  isReplaced(): boolean;
}

interface Edit {
  patch: CachePatch;
  data: unknown;
  confirmed: boolean;
}

interface History {
  /** The value before the oldest edit that is still in flight. */
  base: unknown;
  edits: readonly Edit[];
}

const histories = new WeakMap<object, History>();

const isObject = (value: unknown): value is object => typeof value === 'object' && value !== null;

function historyOf(value: unknown): History {
  return (isObject(value) && histories.get(value)) || { base: value, edits: [] };
}

function remember(value: unknown, { base, edits }: History): void {
  if (!isObject(value)) return;
  const inFlight = edits.findIndex((edit) => !edit.confirmed);
  if (inFlight < 0) histories.delete(value);
  else histories.set(value, { base: replay(base, edits.slice(0, inFlight)), edits: edits.slice(inFlight) });
}

function replay(base: unknown, edits: readonly Edit[]): unknown {
  return edits.reduce((value, { patch, data }) => updateDraft(value, patch, data), base);
}

/** The value without the edits whose outcome is not known yet. */
export const confirmedValue = <Value>(value: Value): Value => historyOf(value).base as Value;

/**
 * Shows an edit in the cache before the server has answered.
 *
 * Each edited value remembers the value it started from and the edits since. Undoing one edit replays the
 * others on that start, so it takes back exactly what this edit did, whatever came after it. A reply that the
 * server sent meanwhile is a value without history: it stands, and there is nothing in it to undo.
 *
 * A feature may show an edit whose request has to wait. That request then brings the same data: shown again, they
 * would cover what was edited since.
 */
export function editOptimistically(cached: CachedValue, patch: CachePatch, data: unknown): ShownEdit {
  const edit: Edit = { patch, data, confirmed: false };
  const before = cached.read();
  const { base, edits } = historyOf(before);
  if (before !== undefined && !edits.some((shown) => shown.data === data)) {
    cached.write(updateDraft(before, patch, data));
    remember(cached.read(), { base, edits: [...edits, edit] });
  }

  return {
    confirm() {
      edit.confirmed = true;
      const value = cached.read();
      remember(value, historyOf(value));
    },
    undo() {
      const { base, edits } = historyOf(cached.read());
      if (!edits.includes(edit)) return;
      const others = edits.filter((other) => other !== edit);
      cached.write(replay(base, others));
      remember(cached.read(), { base, edits: others });
    },
    isReplaced() {
      const value = cached.read();
      // The request may show it instead.
      return value !== undefined && !historyOf(value).edits.some((shown) => shown.data === data);
    },
  };
}
