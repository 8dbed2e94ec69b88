/*
 * Runs `homeState` at fixed times around one transfer market and compares only the flags that each
 * case is about.
 */
import type { BRVInfo, BRVMatch } from '@/store/records/game';
import { homeState } from './homeState';

const day = {
  day: 12,
  start_current_transfer_market: '2030-01-01T10:00:00Z',
  end_current_transfer_market: '2030-01-03T10:00:00Z',
};
/**
 * A day after the market's start and a day before its end; `after` is a day past the end.
 */
const before = Date.parse('2030-01-02T10:00:00Z');
const after = Date.parse('2030-01-04T10:00:00Z');
const team = (created_at: string) => ({ created_at }) as BRVInfo;
const old = team('2029-10-01T10:00:00Z');
const matches = [{ extracted: true }] as BRVMatch[];

test.each([
  ['an old team in the open market', old, before, { isOpen: true, isNew: false, isLate: false }],
  ['a team of this market', team('2030-01-01T12:00:00Z'), before, { isNew: true, isLate: false }],
  [
    'the same team once the matches have begun',
    team('2030-01-01T12:00:00Z'),
    after,
    { isNew: false, isOpen: false },
  ],
])('%s', (_, info, now, expected) => {
  expect(homeState(info, matches, day, now)).toMatchObject({ isDrawn: true, hasMatches: true, ...expected });
});

// All three teams came two hours after the deadline, so only the matches decide: an empty list
// means late, while an unknown one does not.
test.each([
  ['without matches', [], true],
  ['with matches, whose first one was brought forward', matches, false],
  ['whose matches are not known yet', undefined, false],
])('a team %s that came after the deadline', (_, known, isLate) => {
  const late = team('2030-01-03T12:00:00Z');
  expect(homeState(late, known, day, after)).toMatchObject({ isLate, isNew: false });
});

// This day has no market dates, so comparing them gives false and the market counts as closed.
test('the last day of the game is known, and an empty week has no opponent', () => {
  expect(homeState(old, [], { day: 39 }, before)).toMatchObject({
    isFinal: true,
    isOpen: false,
    isDrawn: false,
  });
});
