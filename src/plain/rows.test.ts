import { getComparator, setObjectAsFirst, stableSort, unwrap } from './rows';

test('unwrap keys the rows, leaving out those without a key; the last one wins', () => {
  const rows: ({ id: number | null; first?: boolean } | null)[] = [
    { id: 0 },
    { id: null },
    null,
    { id: 7, first: true },
    { id: 7, first: false },
  ];
  expect(unwrap(rows, 'id')).toEqual({ 7: { id: 7, first: false } });
  expect(unwrap(undefined, 'id')).toEqual({});
});

test('setObjectAsFirst moves the matches to the front, and everything keeps its order', () => {
  const posts = [
    { id: 1, expert_id: 3 },
    { id: 2, expert_id: 5 },
    { id: 3, expert_id: 3 },
    { id: 4, expert_id: 7 },
  ];
  expect(setObjectAsFirst(posts, 'expert_id', 3)?.map(({ id }) => id)).toEqual([1, 3, 2, 4]);
  expect(setObjectAsFirst(posts, 'expert_id', 9)).toEqual(posts);
  expect(setObjectAsFirst<(typeof posts)[number], 'id'>(undefined, 'id', 1)).toBeNull();
});

test('"asc" is the exact reverse of "desc", also for rows without a value; equal rows keep their order', () => {
  const rows = [{ n: 1 }, { n: null }, { n: 3, a: 1 }, {}, { n: 3, a: 2 }];
  expect(stableSort(rows, getComparator('desc', 'n'))).toEqual([
    { n: 3, a: 1 },
    { n: 3, a: 2 },
    { n: 1 },
    { n: null },
    {},
  ]);
  expect(stableSort(rows, getComparator('asc', 'n'))).toEqual([
    { n: null },
    {},
    { n: 1 },
    { n: 3, a: 1 },
    { n: 3, a: 2 },
  ]);
});
