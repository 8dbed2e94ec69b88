/*
 * Walks trainingState through its four answers against a fixed clock, with cases before, on and
 * after the deadline and around the end of the season.
 */
import { trainingState } from './trainingState';

const now = Date.parse('2026-03-02T10:00:00Z');
/**
 * The hours count from now to the deadline: today(1) still lies ahead, while today(0) is the
 * deadline itself and already counts as past, since the comparison is strict.
 */
const today = (hours: number, day = 24) => ({
  day,
  end_current_transfer_market: new Date(now + hours * 3_600_000).toISOString(),
});
const ended = { id: 1, end_date: '2026-03-01T10:00:00Z' };

test.each([
  ['can be completed until the deadline', { id: 1 }, today(1), 'open'],
  ['can be completed by somebody without a record', null, today(1), 'open'],
  ['has to wait from the deadline on', { id: 1 }, today(0), 'closed'],
  ['stays completed after the deadline', ended, today(-1), 'completed'],
  ['can be completed on the last match day', { id: 1 }, today(1, 38), 'open'],
  ['comes no more once that has begun', { id: 1 }, today(0, 38), 'over'],
  ['is over with the season', ended, today(1, 39), 'over'],
] as const)('a training %s', (_, training, day, state) => {
  expect(trainingState(training, day, now)).toBe(state);
});
