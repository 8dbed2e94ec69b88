/*
 * Checks the calendar's pairings and how the next match day moves on with the clock.
 */
import { createClock } from './clock';
import { createSeason, lastDay } from './season';

const hour = 3_600_000;

test('every club plays once a day, meets every other twice and is at home half of the time', () => {
  const season = createSeason(createClock());
  const days = Array.from({ length: lastDay }, (_, index) => season.matches(index + 1));
  for (const matches of days) {
    // Ten matches naming 20 different clubs leave nobody out and nobody playing twice.
    expect(new Set(matches.flatMap(({ home_team, away_team }) => [home_team, away_team])).size).toBe(20);
  }
  const meetings = new Set(days.flat().map(({ home_team, away_team }) => `${home_team}-${away_team}`));
  // Home and away are ordered, so 380 distinct pairs over 38 days of ten matches mean that none
  // repeats.
  expect(meetings.size).toBe(20 * 19);
});

test('the next day is about to begin, stays until its last match is over, and none follows the last', () => {
  const clock = createClock();
  const season = createSeason(clock);
  const kickOffs = () => season.matches(season.nextDay()).map(({ match_date }) => Date.parse(match_date));
  season.setNextDay(lastDay - 1);
  expect(season.nextDay()).toBe(lastDay - 1);
  const untilKickOff = Math.min(...kickOffs()) - clock.now();
  expect(untilKickOff).toBeGreaterThan(hour / 2);
  expect(untilKickOff).toBeLessThanOrEqual(2 * hour);

  // Kept as a fixed time, since `kickOffs` follows the next day once the clock moves.
  const lastKickOff = Math.max(...kickOffs());
  clock.set(lastKickOff + hour);
  expect(season.nextDay()).toBe(lastDay - 1);
  clock.set(lastKickOff + 3 * hour);
  expect(season.nextDay()).toBe(lastDay);
  // The last day ends a week and 110 minutes after this kick-off, so eight days are enough.
  clock.set(lastKickOff + 8 * 24 * hour);
  expect(season.nextDay()).toBe(0);
});
