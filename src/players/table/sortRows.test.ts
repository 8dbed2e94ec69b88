/*
 * Checks how rows are ordered by one key in both directions and how a press on a header turns the
 * order. Results are compared as original places, names or roles, so a tie also shows whether the
 * caller's order was kept.
 */
import type { PlayerTableRow } from './PlayerTableRow';
import { pressHeader, sortRows, type TableOrder } from './sortRows';

/** Rows that have only what the order is about, told apart by their place. */
const rowsOf = (field: string, values: readonly unknown[]) =>
  values.map((value, index) => ({ player_id: `${index}`, [field]: value }) as unknown as PlayerTableRow);

/**
 * Keys whose rows are filled under another field: '5mv' is sorted by mv_5, and 'open' finds
 * nothing, so its rows must stay as they are.
 */
const otherFields: Readonly<Record<string, string | undefined>> = { '5mv': 'mv_5', open: 'none' };

// The two lists of places are for descending, then ascending. In the first case the equal 9s at 0
// and 2 keep that order both ways; "-" and "x" among figures stay last both ways.
test.each<[string, string, unknown[], number[], number[]]>([
  ['figures', 'quotazione', [9, 30, 9, 100], [3, 1, 0, 2], [0, 2, 1, 3]],
  ['figures, a missing one as 0', 'diff', [-2, undefined, 3, null], [2, 1, 3, 0], [0, 1, 3, 2]],
  ['figures in text form', 'value', ['9', '10', '-', '7.5'], [1, 0, 3, 2], [3, 0, 1, 2]],
  ['figures beside texts', 'value', ['10', 9.5, '9', 'x'], [0, 1, 2, 3], [2, 1, 0, 3]],
  ['texts', 'penalties', ['3/4', '', '12/12', '3/4'], [0, 3, 2, 1], [1, 2, 0, 3]],
  ['scores', 'deployability', ['-', '6.0', undefined, '10.0', '7.5'], [3, 4, 1, 0, 2], [1, 4, 3, 0, 2]],
  ['the average behind a chart', '5mv', [6.5, undefined, 7], [2, 0, 1], [1, 0, 2]],
  ['a column without a field', 'open', [1, 2, 3], [0, 1, 2], [0, 1, 2]],
])('%s: sorted in both directions', (_, key, values, descending, ascending) => {
  const rows = rowsOf(otherFields[key] ?? key, values);
  const places = (direction: TableOrder['direction']) =>
    sortRows(rows, { key, direction }, false).map(({ player_id }) => Number(player_id));
  expect(places('desc')).toEqual(descending);
  expect(places('asc')).toEqual(ascending);
});

// His 90 must not count: -10 takes its place, which is below the 0 of 'never'.
test('whoever is injured or suspended stands below those who may start', () => {
  const rows: Partial<PlayerTableRow>[] = [
    { name: 'out', titolarita: ['injured'], titolaritaPercentage: 90 },
    { name: 'never', titolarita: ['riserva'], titolaritaPercentage: 0 },
    { name: 'sure', titolarita: ['titolare'], titolaritaPercentage: 100 },
  ];
  const order = { key: 'titolarita', direction: 'desc' } as const;
  expect(sortRows(rows as PlayerTableRow[], order, false).map(({ name }) => name)).toEqual([
    'sure',
    'never',
    'out',
  ]);
});

// An absence turns the score into NaN, which goes last in either direction, so both runs expect
// the same list and the 9.0 has no effect.
test.each(['desc', 'asc'] as const)(
  'sorted by score (%s), whoever is out stands below the others',
  (direction) => {
    const rows: Partial<PlayerTableRow>[] = [
      { name: 'suspended', deployability: '9.0', isDisqualified: true },
      { name: 'fit', deployability: '6.0' },
      { name: 'injured', deployability: '2.0', isInjured: true },
    ];
    const sorted = sortRows(rows as PlayerTableRow[], { key: 'deployability', direction }, false);
    expect(sorted.map(({ name }) => name)).toEqual(['fit', 'suspended', 'injured']);
  },
);

test('roles go from goalkeepers to forwards and back, in the order of the rule set', () => {
  const rows = [
    { role: 'A', mantra_roles: ['Pc'] },
    { role: 'D', mantra_roles: ['Dd', 'E'] },
    { role: 'P', mantra_roles: ['Por'] },
    { role: 'D', mantra_roles: ['Dc'] },
  ] as PlayerTableRow[];
  const roles = (order: TableOrder, isMantra: boolean) =>
    sortRows(rows, order, isMantra).map(({ mantra_roles }) => mantra_roles[0]);

  // 'roles' is no field of these rows, but it counts as a role column.
  const first: TableOrder = { key: 'roles', direction: 'desc' };
  // Both defenders are equal by role and keep the caller's order; the Mantra roles put Dc before
  // Dd.
  expect(roles(first, false)).toEqual(['Por', 'Dd', 'Dc', 'Pc']);
  expect(roles(first, true)).toEqual(['Por', 'Dc', 'Dd', 'Pc']);
  // The key differs, yet the press turns the order, since all role columns count as the same one.
  const turned = pressHeader(first, 'mantra_roles');
  expect(roles(turned, true)).toEqual(['Pc', 'Dd', 'Dc', 'Por']);
  expect(roles(pressHeader(turned, 'mantra_roles'), true)).toEqual(['Por', 'Dc', 'Dd', 'Pc']);
});
