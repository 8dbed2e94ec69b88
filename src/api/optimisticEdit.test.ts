import fc from 'fast-check';
import type { CachePatch } from './endpoint';
import { editOptimistically } from './optimisticEdit';
import { updateDraft } from './updateDraft';

interface Planned {
  patch: CachePatch;
  data: object;
  succeeds: boolean;
}

const ids = fc.integer({ min: 1, max: 3 });
const rows = fc.array(fc.record({ id: ids, price: fc.nat(9), note: fc.constant({ text: 'old' }) }), {
  maxLength: 4,
});
const edits = fc.array(
  fc.record<Planned>({
    patch: fc.constantFrom<CachePatch>(
      { type: 'add' },
      { type: 'delete', findKeys: ['id'] },
      { type: 'update', findKeys: ['id'] },
      { type: 'update_or_add', findKeys: ['id'] },
    ),
    data: fc.oneof(
      fc.record({ id: ids, price: fc.nat(9) }),
      fc.record({ id: ids, note: fc.record({ text: fc.string() }) }),
    ),
    succeeds: fc.boolean(),
  }),
  { minLength: 1, maxLength: 5 },
);

test('once every request has ended, in whatever order, the cache holds exactly the edits that succeeded', () => {
  fc.assert(
    fc.property(rows, edits, fc.infiniteStream(fc.nat()), (initial, planned, choices) => {
      let cached: unknown = initial;
      const entry = {
        read: () => cached,
        write: (value: unknown) => {
          cached = value;
        },
      };
      const untouched = structuredClone(initial);
      const waiting = [...planned];
      const inFlight: (() => void)[] = [];

      while (waiting.length > 0 || inFlight.length > 0) {
        const choice = choices.next().value;
        const next = choice % 2 === 0 ? waiting.shift() : undefined;
        if (next) {
          const edit = editOptimistically(entry, next.patch, next.data);
          inFlight.push(next.succeeds ? edit.confirm : edit.undo);
        } else {
          inFlight.splice(choice % (inFlight.length || 1), 1)[0]?.();
        }
      }

      const expected = planned
        .filter(({ succeeds }) => succeeds)
        .reduce<unknown>((value, { patch, data }) => updateDraft(value, patch, data), initial);
      expect(cached).toEqual(expected);
      expect(initial).toEqual(untouched);
    }),
  );
});

test('a reply that arrived meanwhile stands when the edit fails', () => {
  let cached: unknown = [{ id: 1, price: 1 }];
  const entry = {
    read: () => cached,
    write: (value: unknown) => {
      cached = value;
    },
  };
  const edit = editOptimistically(entry, { type: 'delete', findKeys: ['id'] }, { id: 1 });
  expect(cached).toEqual([]);
  cached = [{ id: 1, price: 7 }];
  edit.undo();
  expect(cached).toEqual([{ id: 1, price: 7 }]);
});

test('an edit that its request shows in its place counts as shown: it need not be looked for again', () => {
  let cached: unknown = [{ id: 1, price: 1 }];
  const entry = {
    read: () => cached,
    write: (value: unknown) => {
      cached = value;
    },
  };
  const patch = { type: 'update', findKeys: ['id'] } as const;
  const data = { id: 1, price: 2 };
  editOptimistically(entry, patch, data);
  const edit = editOptimistically(entry, patch, data);
  expect(edit.isReplaced()).toBe(false);
  cached = [{ id: 1, price: 7 }];
  expect(edit.isReplaced()).toBe(true);
});
