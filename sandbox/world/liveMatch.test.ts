/*
 * Checks the simulated live match against the played season, from before the kick-off until after
 * the final whistle. Both tests take their records from the same fixtures, at a chosen number of
 * minutes after the start.
 */
import { convertLiveMatch } from '@/season/serieA/convertLiveMatch';
import { createClock } from './clock';
import { liveMatch } from './liveMatch';
import { worldPlayers } from './players';
import { bonusOf } from './players/performance';
import { playedSeason } from './players/playedSeason';
import { currentSeason } from './players/seasonCodes';
import { createSeason } from './season';

/**
 * Selects the fixtures, the results and the performances alike, so that all three speak of the
 * same round.
 */
const day = 7;
const ids = new Map(worldPlayers.map(({ revidazurid_id, player_id }) => [String(revidazurid_id), player_id]));
const fixtures = createSeason(createClock()).matches(day);
/**
 * Minutes may be negative or fractions; an unknown place throws, so a missing fixture can't pass
 * unnoticed.
 */
const after = (minutes: number, place = 0) => {
  const fixture = fixtures[place];
  if (!fixture) throw new Error('No such match');
  return liveMatch(fixture, Date.parse(fixture.match_date) + minutes * 60_000);
};

test('after the final whistle the live ratings and bonuses are those of the statistics', () => {
  const { performances, matches } = playedSeason(currentSeason);
  fixtures.forEach(({ home_team }, place) => {
    const record = after(110, place);
    const result = matches.find((match) => match.day === day && match.home_team === home_team);
    expect(record).toMatchObject({
      status: 4,
      goalHome: result?.home_result,
      goalAway: result?.away_result,
    });

    const { events, lineups, substitution } = convertLiveMatch(record, ids);
    // Eleven starters for each of the two teams.
    expect(lineups).toHaveLength(22);
    for (const player_id of [...lineups, ...substitution]) {
      const performance = performances.get(player_id)?.[day];
      if (!performance) throw new Error(`${player_id} has not played`);
      const { vote, state } = performance;
      // Whoever is in neither list is not checked, but each one listed must have a performance.
      expect(state).toBe(lineups.includes(player_id) ? 'titolare' : 'entrato');
      expect(events[player_id]).toMatchObject({ vote: vote ?? 'SV', bonus: bonusOf(performance) });
    }
  });
});

// Each row has the minutes, the status and the last match minute that may be known. The clock
// includes the break: at 47 the first half is over, and at 62 minute 46 begins.
test.each([
  [-1, 0, 0],
  [0, 1, 1],
  [46.9, 1, 45],
  [47, 2, 45],
  [62, 3, 46],
  [109.9, 3, 90],
  [110, 4, 90],
])(
  '%d minutes after the kick-off the status is %i, and nothing is told beforehand',
  (minutes, status, last) => {
    const { playersHome = [], playersAway = [], ...record } = after(minutes);
    expect(record.status).toBe(status);
    const told = [...playersHome, ...playersAway].flatMap(({ eventsMinutes = [] }) => eventsMinutes);
    expect(told.filter((minute) => Math.abs(minute) > last)).toEqual([]);
    // The sign tells the half: minutes up to 45 must not be positive and later ones must be, so
    // -30 and 60 pass while 30 fails.
    expect(told.filter((minute) => minute > 0 !== Math.abs(minute) > 45)).toEqual([]);
  },
);
