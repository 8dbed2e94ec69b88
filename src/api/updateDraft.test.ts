import type { CachePatch } from './endpoint';
import { isCheckTrue, updateDraft } from './updateDraft';

const list = [
  { id: 1, owner: 'a', price: 5 },
  { id: 1, owner: 'b', price: 6 },
];
const byId: CachePatch = { type: 'update', findKeys: ['id'] };
const byBoth: CachePatch = { type: 'update_or_add', findKeys: ['id', 'owner'] };

test.each<[string, unknown, CachePatch, object, unknown]>([
  ['adds at the end', list, { type: 'add' }, { id: 9 }, [...list, { id: 9 }]],
  ['deletes the first match', list, { ...byId, type: 'delete' }, { id: 1 }, [list[1]]],
  ['keeps a row whose id has another type', list, { ...byId, type: 'delete' }, { id: '1' }, list],
  ['updates the first match', list, byId, { id: 1, price: 0 }, [{ ...list[0], price: 0 }, list[1]]],
  ['updates nothing without a match', list, byId, { id: 2, price: 0 }, list],
  ['updates by several fields', list, byBoth, { id: 1, owner: 'b', x: 1 }, [list[0], { ...list[1], x: 1 }]],
  ['adds what no row matches', list, byBoth, { id: 1, owner: 'c' }, [...list, { id: 1, owner: 'c' }]],
  ['updates a record', { id: 1, price: 5 }, { type: 'update' }, { price: 6 }, { id: 1, price: 6 }],
  [
    'updates the same record',
    { id: 1, price: 5 },
    { ...byId, type: 'update_or_add' },
    { id: 1 },
    { id: 1, price: 5 },
  ],
  ['replaces another record', { id: 1, price: 5 }, { ...byId, type: 'update_or_add' }, { id: 2 }, { id: 2 }],
  ['replaces', list, { type: 'replace' }, { id: 2 }, { id: 2 }],
  [
    'replaces when one check holds',
    { day: 3 },
    {
      type: 'replace',
      checks: [
        { key: 'day', constraint: 'e', val: 9 },
        { key: 'day', constraint: 'gt' },
      ],
    },
    { day: 4 },
    { day: 4 },
  ],
  [
    'replaces only then',
    { day: 3 },
    { type: 'replace', checks: [{ key: 'day', constraint: 'gt' }] },
    { day: 3 },
    { day: 3 },
  ],
])('%s', (_, cached, patch, data, expected) => {
  expect(updateDraft(cached, patch, data)).toEqual(expected);
});

test('what is patched shares nothing with the earlier value nor with the caller', () => {
  const before = [{ id: 1, kept: { a: 1 } }];
  const data = { id: 1, fresh: { b: 1 } };
  const [row] = updateDraft(before, byId, data) as [(typeof before)[0] & typeof data];
  expect(row).toEqual({ id: 1, kept: { a: 1 }, fresh: { b: 1 } });
  expect(row.kept).not.toBe(before[0]?.kept);
  expect(row.fresh).not.toBe(data.fresh);
});

test.each([
  [5, 'gt', 4, true],
  [5, 'e', '5', false],
  [5, 'd', '5', true],
  ['me', 'is_me', 'x', true],
  ['me', 'is_not_me', 'x', false],
] as const)('%s %s %s: %s', (value, constraint, reference, holds) => {
  expect(isCheckTrue(value, constraint, reference, 'me')).toBe(holds);
});
