import { deepEqual } from 'fast-equals';

export interface CachedValue<Value = unknown> {
  /** Undefined as long as nothing was read. */
  read(): Value | undefined;
  write(value: Value): void;
}

/** What an edit makes of the value; without effect it may return the same one. */
type Change = (value: unknown) => unknown;

interface Edit {
  change: Change;
  isConfirmed?: boolean;
  /** It changes nothing beyond the edits before it: a feature may show one that its request shows, too. */
  isIdle?: boolean;
}

/** An edit in flight. */
export interface ShownEdit {
  cached: CachedValue;
  edit: Edit;
  /** The server has it. */
  confirm(): void;
  undo(): void;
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
  const inFlight = edits.findIndex((edit) => !edit.isConfirmed);
  if (inFlight < 0) histories.delete(value);
  else histories.set(value, { base: replay(base, edits.slice(0, inFlight)), edits: edits.slice(inFlight) });
}

const replay = (base: unknown, edits: readonly Edit[]): unknown =>
  edits.reduce((value, edit) => {
    const changed = edit.change(value);
    edit.isIdle = deepEqual(changed, value);
    return edit.isIdle ? value : changed;
  }, base);

/** The value without the edits whose outcome is not known yet. */
export const confirmedValue = <Value>(value: Value): Value => historyOf(value).base as Value;

/**
 * Shows an edit in the cache before the server has answered.
 *
 * Each edited value remembers the value it started from and the edits since. Undoing one edit replays the
 * others on that start, so it takes back exactly what this edit did, whatever came after it. A reply that the
 * server sent meanwhile is a value without history: it stands, and there is nothing in it to undo.
 */
export function editOptimistically<Value>(
  cached: CachedValue<Value>,
  change: (value: Value) => unknown,
): ShownEdit {
  const edit: Edit = { change: change as Change };
  const before = cached.read();
  if (before !== undefined) {
    const { base, edits } = historyOf(before);
    const after = replay(before, [edit]);
    if (!edit.isIdle) cached.write(after as Value);
    remember(cached.read(), { base, edits: [...edits, edit] });
  }

  return {
    cached: cached as CachedValue,
    edit,
    confirm() {
      edit.isConfirmed = true;
      const value = cached.read();
      remember(value, historyOf(value));
    },
    undo() {
      const value = cached.read();
      const { base, edits } = historyOf(value);
      if (!edits.includes(edit)) return;
      const others = edits.filter((other) => other !== edit);
      if (!edit.isIdle) cached.write(replay(base, others) as Value);
      remember(cached.read(), { base, edits: others });
    },
  };
}

/** Lays edits over replies that have taken the place of what showed them, all that a reply lacks in one go. */
export function showAgain(shown: readonly ShownEdit[]): void {
  const byValue = new Map<CachedValue, Edit[]>();
  for (const { cached, edit } of shown) {
    const edits = byValue.get(cached);
    if (edits) edits.push(edit);
    else byValue.set(cached, [edit]);
  }
  for (const [cached, wanted] of byValue) {
    const value = cached.read();
    const { base, edits } = historyOf(value);
    const present = new Set(edits);
    const missing = wanted.filter((edit) => !present.has(edit));
    if (value === undefined || missing.length === 0) continue;
    cached.write(replay(value, missing));
    remember(cached.read(), { base, edits: [...edits, ...missing] });
  }
}
