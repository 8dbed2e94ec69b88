/*
 * Runs the scoring chain over a simulated season, from player records to finished scores. For a
 * chosen match day it builds the inputs as they stand just before it, then checks that scores stay
 * in range, that the table displays them, and that the hand-kept name lists match real entries.
 */
import { unwrap } from '@/plain/rows';
import { convertPlayer } from '@/players/file/convertPlayer';
import { deployabilityReader } from '@/players/list/deployability';
import { createStatsPerPlayer } from '@/players/record/createStatsPerPlayer';
import { brivoloOpt } from '@/store/slices/season';
import { createClock } from '../../../sandbox/world/clock';
import { clubs } from '../../../sandbox/world/players/clubs';
import { playerFile } from '../../../sandbox/world/players/playerFile';
import { currentSeason } from '../../../sandbox/world/players/seasonCodes';
import { probableLineup } from '../../../sandbox/world/probableLineups';
import { playedMatches, standingsOf } from '../../../sandbox/world/results';
import { createSeason } from '../../../sandbox/world/season';
import { calculateDeployability } from './calculateDeployability';
import { getDeployableValues } from './deployableValues';
import { penaltyTakers, playerToBoost } from './seasonPlayers';
import { getTeamsValues } from './teamValues';

/** Every player's input before that match day, from what the services send. */
function inputsBefore(day: number) {
  const season = createSeason(createClock());
  // The day must be set before matches and standings are read from this season object.
  season.setNextDay(day);
  // Player records stop at the day before, so day 24 uses the file of day 23. Records that yield
  // no stats are dropped.
  const players = playerFile(currentSeason, day - 1).flatMap(
    (record) => createStatsPerPlayer(convertPlayer(record, currentSeason), currentSeason) ?? [],
  );
  const lineups = Object.fromEntries(clubs.map((club) => [club, probableLineup(club, day)]));
  const matches = playedMatches(season);
  const values = getTeamsValues(standingsOf(season), matches, season.matches(day));
  return getDeployableValues(unwrap(players, 'player_id'), lineups, matches, season.matches(day), values);
}

test.each([1, 2, 3, 6, 24, 38])('before match day %d everybody who can play has a score', (day) => {
  const inputs = inputsBefore(day);
  expect(inputs).toHaveLength(580);
  const available = inputs.filter(({ isAvailable }) => isAvailable);
  const results = available.map((input) => {
    const score = calculateDeployability(input);
    // calculateDeployability returns either a bare 0 or an object, whose final score is the
    // sub-value called Result.
    return score === 0 ? 0 : score.subValues.find(({ name }) => name === 'Result')?.value;
  });
  // Collecting the bad results instead of testing a flag makes a failure print them. Zero, NaN, a
  // missing Result and anything above 1 all count as bad.
  expect(results.filter((result) => !(result && result > 0 && result <= 1))).toEqual([]);
});

test('a table shows the score of whoever can play', () => {
  const inputs = inputsBefore(24);
  const scoreOf = deployabilityReader({
    ...{ sourceId: brivoloOpt.id, isCreator: false, deployability: undefined, deployabilityVarno: undefined },
    ...{ deployableValues: unwrap(inputs, 'player_id'), calculateDeployability },
  });
  const shown = (isAvailable: boolean) =>
    inputs
      .filter((input) => input.isAvailable === isAvailable)
      .map(({ player_id }) => scoreOf(player_id).deployability);
  // A shown score has one digit on either side of the point; a missing score fails too.
  expect(shown(true).filter((score) => !score?.match(/^\d\.\d$/))).toEqual([]);
  // Comparing sets also proves that at least one player is unavailable.
  expect(new Set(shown(false))).toEqual(new Set(['-']));
});

test('this season’s lists name players of this season', () => {
  const names = new Set(inputsBefore(24).map(({ name }) => name));
  const listed = [...penaltyTakers, ...Object.keys(playerToBoost)];
  // Names must match the player file exactly, initials included; a misspelt one is listed here.
  expect(listed.filter((name) => !names.has(name))).toEqual([]);
});
