import { tiersOf } from '../../values/tiersOf';
import { changedNames, nextTier } from './tierNames';

const named = (...tiers: number[]) => Object.fromEntries(tiers.map((tier) => [tier, { name: `n${tier}` }]));

test('a new tier takes the first free number, and the rows stay in order', () => {
  expect([nextTier(named(2)), nextTier(named(2, 6, 8)), nextTier(named(6, 7, 8))]).toEqual([6, 7, 9]);
  expect(tiersOf(named(10, 9, 2, 7, 6, 8))).toEqual([1, 2, 3, 4, 5, 6, 7, 8, 9, 10]);
});

test('a cleared name gives back the first one, and names that stay the same are no change', () => {
  const edited = {
    1: { name: '' },
    2: { name: 'Quasi' },
    3: { name: '' },
    7: { name: ' ' },
    8: { name: 'n8' },
  };
  expect(changedNames(edited, named(1, 7, 8))).toEqual({
    1: null,
    2: { name: 'Quasi' },
    7: { name: 'Fascia 7' },
  });
});
