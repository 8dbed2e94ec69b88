import { dumbSimulation } from '../squad/simulation';
import { budgetRoles, highestShare, mergedBudget, spendingOf, totalOf, withRoleShare } from './budgetSplit';

test.each([
  ['classic', undefined, { P: 9, D: 11, C: 21, A: 59 }, 100],
  ['mantra', null, { P: 9, D: 11, C: 6, T: 0, A: 59 }, 85],
  ['mantra', { P: 9, D: 11, C: 21, A: 59 }, { P: 9, D: 11, C: 21, T: 0, A: 59 }, 100],
  ['classic', { D: 10.1, T: 7 }, { P: 9, D: 10.1, C: 21, T: 7, A: 59 }, 99.1],
] as const)('%s with %j', (type, budget, split, total) => {
  expect(mergedBudget(budget, type)).toEqual(split);
  expect(totalOf(split, budgetRoles(type))).toBe(total);
});

test('a role grows by what is left, and never where the roles have too much', () => {
  expect([highestShare(9, 100), highestShare(9, 85), highestShare(9, 104), highestShare(9, 130)]).toEqual([
    9, 24, 5, 0,
  ]);
});

test('what a classic strategy gives its roles is missing in the mantra one that it was', () => {
  const split = { P: 9, D: 11, C: 11, T: 10, A: 59 };
  expect(withRoleShare(split, 'C', 16, 'classic')).toEqual({ ...split, C: 16, T: 5 });
  expect(withRoleShare(split, 'C', 5, 'classic')).toEqual({ ...split, C: 5 });
  expect(withRoleShare(split, 'C', 5, 'mantra')).toEqual({ ...split, C: 5 });
  expect(withRoleShare({ P: 9, D: 11, C: 21, A: 58 }, 'A', 59, 'classic')).not.toHaveProperty('T');
});

test.each([
  [45, 500, 9, { spent: 9, isOver: false, fill: 1 }],
  [91, 1000, 9, { spent: 9.1, isOver: true, fill: 1 }],
  [0, 500, 0, { spent: 0, isOver: false, fill: 0 }],
  [45, 0, 9, { isOver: false, fill: 0 }],
])('%i of %i credits against %i %%', (price, credits, budget, expected) => {
  const squad = { ...dumbSimulation(), P: [{ price }, {}] };
  expect(spendingOf(squad, ['P'], { P: budget }, credits)).toEqual({ ...expected, budget });
});
