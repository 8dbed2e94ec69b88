/*
 * Checks optimistic edits against a simple model with random input, and by hand with prices that
 * can be added up. In both, a plain variable behind read and write serves as the cache. The random
 * test starts edits in their planned order, ends them in any order and expects what the successful
 * ones alone would give. The other replaces the edited value and lays the edits over it again.
 */
import fc from 'fast-check';
import type { CachePatch } from './endpoint';
import { editOptimistically, showAgain } from './optimisticEdit';
import { updateDraft } from './updateDraft';

interface Planned {
  patch: CachePatch;
  data: object;
  succeeds: boolean;
}

const ids = fc.integer({ min: 1, max: 3 });
/**
 * Up to four rows share three ids and ten prices, so duplicates, misses and edits that change
 * nothing can all come up.
 */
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
          const edit = editOptimistically(entry, (value) => updateDraft(value, next.patch, next.data));
          inFlight.push(next.succeeds ? edit.confirm : edit.undo);
        } else {
          // An odd choice, or an even one with nothing left to start, ends a request: 7 with three
          // in flight ends the one at index 1. With none in flight, splice takes out nothing and
          // no call is made.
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

test('a reply that arrived meanwhile stands when the edit fails, and is written once for all that are shown again', () => {
  let cached: Record<string, number>[] = [{ id: 1, price: 1 }];
  const write = jest.fn((value: typeof cached) => {
    cached = value;
  });
  const entry = { read: () => cached, write };
  const raise = (by: number) =>
    editOptimistically(entry, (rows) => rows.map((row) => ({ ...row, price: (row.price ?? 0) + by })));
  const edits = [raise(1), raise(10), raise(100)] as const;
  // Assigned directly, as by a server's reply: the new array has no history, so undoing the first
  // raise finds nothing to take back.
  cached = [{ id: 1, price: 5 }];
  edits[0].undo();
  expect(cached).toEqual([{ id: 1, price: 5 }]);
  write.mockClear();
  // 5 + 10 + 100 gives 115 in one write; the second call finds both edits present and writes
  // nothing.
  showAgain(edits.slice(1));
  showAgain(edits.slice(1));
  expect(cached).toEqual([{ id: 1, price: 115 }]);
  expect(write).toHaveBeenCalledTimes(1);
  // Replays the remaining raise of 100 on the base of 5.
  edits[1].undo();
  expect(cached).toEqual([{ id: 1, price: 105 }]);
});
