import { tiersOf } from '../../values/tiersOf';
import { completeNames, withNewTier } from './tierNames';

const named = (...tiers: number[]) => Object.fromEntries(tiers.map((tier) => [tier, { name: `n${tier}` }]));

test('a new tier takes the first free number, and the rows stay in order', () => {
  const names = withNewTier(withNewTier(named(2, 6, 8)));
  expect(names).toEqual({ ...named(2, 6, 8), 7: { name: 'Fascia 7' }, 9: { name: 'Fascia 9' } });
  expect(tiersOf({ ...named(10), ...names })).toEqual([1, 2, 3, 4, 5, 6, 7, 8, 9, 10]);
});

test('a cleared name gives back the first one', () => {
  const cleared = { 1: { name: '' }, 2: { name: 'Quasi' }, 7: { name: ' ' } };
  expect(completeNames(cleared)).toEqual({ 2: { name: 'Quasi' }, 7: { name: 'Fascia 7' } });
});
