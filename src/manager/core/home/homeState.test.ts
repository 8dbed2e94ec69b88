import type { BRVInfo, BRVMatch } from '@/store/records/game';
import { homeState } from './homeState';

const day = {
  day: 12,
  start_current_transfer_market: '2030-01-01T10:00:00Z',
  end_current_transfer_market: '2030-01-03T10:00:00Z',
};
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
  ['a team that came too late', team('2030-01-03T12:00:00Z'), after, { isLate: true, isNew: false }],
])('%s', (_, info, now, expected) => {
  expect(homeState(info, matches, day, now)).toMatchObject({ isDrawn: true, hasMatches: true, ...expected });
});

test('the last day of the game is known, and an empty week has no opponent', () => {
  expect(homeState(old, [], { day: 39 }, before)).toMatchObject({
    isFinal: true,
    isOpen: false,
    isDrawn: false,
  });
});
