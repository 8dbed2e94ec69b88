/*
 * Checks on small replies which values become null, text or keyed records, using the app's real
 * types.
 */
import { createSpareReplies } from './spareReplies';

test('replies are thinned out as far as the app’s types allow, and no further', () => {
  const spareReplies = createSpareReplies();
  const match = { match_id: 'm1', type: 'ranked', day: 3, result_home: 2, home_trained_players: {} };
  // The same record twice: the first loses its optional values, the second keeps them.
  expect(spareReplies('/game/', 'getBrvMatches', [match, match])).toEqual([
    { match_id: 'm1', type: 'ranked', day: '3', result_home: null, home_trained_players: null },
    { match_id: 'm1', type: 'ranked', day: '3', result_home: '2', home_trained_players: {} },
  ]);
  expect(spareReplies('/game/', 'getBrvMatches', [])).toEqual({});
  // A row of fixed places, where each has its own type.
  expect(spareReplies('/game/', 'getBrvRanking', [['u1', 12, 0, 'Pia', null, null, null]])).toEqual([
    ['u1', '12', '0', 'Pia', null, null, null],
  ]);
  const league = { season_id: 's1', name: 'Amici', updated_at: '2026-01-02T10:00:00.000Z' };
  expect(spareReplies('/main/', 'getSeasons', [league, { ...league, season_id: 's2' }])).toEqual({
    s1: { ...league, updated_at: null },
    s2: { ...league, season_id: 's2', updated_at: '2026-01-02 10:00:00.000+00' },
  });
  // This endpoint is left out of the reply types, so its figures stay numbers.
  expect(spareReplies('/main/', 'getPlayers', [{ mv: 6 }])).toEqual([{ mv: 6 }]);
});
