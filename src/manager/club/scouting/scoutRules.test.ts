/*
 * Checks the scouting rules as plain functions, with fixed times passed in so that no clock is
 * involved. A small builder supplies a scout still to be redeemed and accepted, and each case
 * overrides what it needs.
 */
import type { BRVScout } from '@/api/game/development';
import { currentScout, isOpenAt, lengthKey, noDirections, priceEnds, scoutPhase } from './scoutRules';

const end_date = '2026-03-02T10:00:00Z';
const end = Date.parse(end_date);
const scout = (known: Partial<BRVScout> = {}): BRVScout => ({
  id: 'a',
  directions: noDirections,
  end_date,
  ...known,
});

// The second and third rows pin the boundary: one millisecond before the end is still running, the
// end itself is not. The last row shows that a redeemed scout counts as back even before his end
// date.
test.each([
  [undefined, end, 'none'],
  [scout(), end - 1, 'running'],
  [scout(), end, 'ended'],
  [scout({ redeemed_date: end_date }), end - 1, 'result'],
] as const)('%j at %i: %s', (one, now, phase) => {
  expect(scoutPhase(one, now)).toBe(phase);
});

test('a scout whose result was accepted is over', () => {
  const over = scout({ checked_date: end_date });
  expect(currentScout([over, scout({ id: 'b' })])?.id).toBe('b');
  expect(currentScout([over])).toBeUndefined();
});

test('each level opens another direction, and each direction makes the search longer', () => {
  const open = (level: number) =>
    (['role', 'price', 'team'] as const).filter((kind) => isOpenAt(level, kind));
  // Level 0 opens nothing, and level 4 opens no more than level 3 because there are three
  // directions.
  expect([0, 1, 2, 3, 4].map((level) => open(level).length)).toEqual([0, 1, 2, 3, 3]);
  expect(open(2)).toEqual(['role', 'price']);
  expect(lengthKey(noDirections)).toBe('scouting_start_24');
  expect(lengthKey({ ...noDirections, role: 'D', price: '50-100' })).toBe('scouting_start_72');
  expect(lengthKey({ role: 'D', price: '50-100', team: 'ATA' })).toBe('scouting_start_7');
});

test('the highest price range has no upper end', () => {
  expect(priceEnds('25-50')).toEqual({ priceFrom: '25', priceTo: '50' });
  expect(priceEnds('100+')).toEqual({ priceFrom: '100+', priceTo: undefined });
});
