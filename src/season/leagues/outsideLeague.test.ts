/*
 * Checks which obstacle is named when several reasons hold, and how the order of competitions
 * decides whether a league has teams.
 */
import type { FoundLeague } from '@/api/serverless/outsideLeagues';
import { competitionsOf, hasTeams, importedLeague, obstacleOf } from './outsideLeague';

const found: FoundLeague = { legaName: 'Bar', type: 1, legaId: 7, teams: [] };

// Without notFound the other reasons count for nothing; with it, noCompetitions comes before
// listone.
test.each([
  [{}, undefined],
  [{ noCompetitions: true, listone: true }, undefined],
  [{ notFound: true, noCompetitions: true, listone: true }, 'no_competitions_error'],
  [{ notFound: true, listone: true }, 'invisible_rosters_error'],
  [{ notFound: true }, 'league_not_found_error'],
])('%j is an obstacle: %s', (reasons, obstacle) => {
  expect(obstacleOf({ ...found, ...reasons })).toBe(obstacle);
});

test('competitions go by type, then by name, and the first one decides whether there are teams', () => {
  const teams = [{ team_id: 1, name: 'Tordi' }];
  // Type 1 goes before 2, and Campionato before Torneo, hence 3, 2, 1. Competition 3 comes first
  // and has no teams, so hasTeams is false although the other two have some.
  const league = importedLeague('bar', {
    ...found,
    teams: [
      { id: 1, name: 'Coppa', type: 2, teams },
      { id: 2, name: 'Torneo', type: 1, teams },
      { id: 3, name: 'Campionato', type: 1 },
    ],
  });
  expect(competitionsOf(league).map(({ id }) => id)).toEqual([3, 2, 1]);
  expect(hasTeams(league)).toBe(false);
  expect(hasTeams({ ...league, competitions: { 2: { id: 2, name: 'Torneo', type: 1, teams } } })).toBe(true);
  expect(hasTeams({ ...league, competitions: {} })).toBe(false);
});
