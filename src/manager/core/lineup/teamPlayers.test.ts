/*
 * Checks how a team becomes player cards and how those cards are ordered when a place is to be
 * given away. The team is a bare list of ids, which enhancePlayersData joins with the known
 * players, matches and scores. Its result is then fed to getPlayersList together with the places
 * already taken.
 */
import type { PlayerWithStats } from '@/store/records/players';
import type { ProbableLineups } from '@/store/records/seasons';
import { brivoloOpt } from '@/store/slices/season';
import { enhancePlayersData } from './enhancePlayersData';
import { getPlayersList } from './getPlayersList';

const player = (player_id: string, role: PlayerWithStats['role'], name = player_id) =>
  ({ player_id, role, name, team_name_short: 'ROM' }) as PlayerWithStats;

const players = {
  keeper: player('keeper', 'P'),
  zeno: player('zeno', 'D', 'Zeno'),
  alba: player('alba', 'D', 'alba'),
  sold: { ...player('sold', 'A'), team_name_short: '' as PlayerWithStats['team_name_short'] },
  foreign: player('foreign', 'C'),
};
/**
 * One id has no entry among the known players, and the known "foreign" is not in the team: neither
 * may come out as a card.
 */
const team = [...'unknown sold zeno alba keeper'.split(' ')].map((player_id) => ({ player_id }));

test('cards tell the next match, the training and the score, as far as they are known', () => {
  const matches = [{ home_team: 'Milan', away_team: 'Roma' }];
  const scores = { zeno: { player_id: 'zeno', deployability_value: 7 } } as never;
  const enhance = (source: string, table: Parameters<typeof enhancePlayersData>[4]) =>
    enhancePlayersData(team, players, {} as ProbableLineups, matches, table, source, {}, scores, {
      zeno: { value: -0.5 },
    });
  const own = enhance(brivoloOpt.id, undefined);
  expect(Object.keys(own)).toEqual(['sold', 'zeno', 'alba', 'keeper']);
  expect(own.zeno).toMatchObject({
    myTeam: 'Roma',
    opponent: 'Milan',
    trainedValue: -0.5,
    deployability: '7.0',
  });
  expect(own.sold).toMatchObject({ deployability: '-', trainedValue: undefined });
  expect(own.sold?.opponent).toBeUndefined();
  // Without a table another source has nothing to show yet, whereas the source above takes its
  // value from the scores, 7 becoming '7.0'.
  expect(enhance('some-creator', undefined).zeno?.deployability).toBe('loading');
});

test('a place is offered to those without one first, then to the bench, then to the starters', () => {
  const known = enhancePlayersData(
    team,
    players,
    undefined,
    undefined,
    undefined,
    'brivolo',
    {},
    {},
    undefined,
  );
  const names = (...given: Parameters<typeof getPlayersList>) =>
    getPlayersList(...given).map(({ player_id, lineup_selection }) =>
      `${player_id} ${lineup_selection}`.trim(),
    );
  // The keeper has place 0 and alba place 11, the first of the bench; zeno and sold have none.
  const places = ['keeper', ...Array(10).fill(null), 'alba'];
  expect(names(known, places)).toEqual(['zeno', 'sold', 'alba bench', 'keeper starter']);
  // With a role only its players are offered. Case must not count in the order: by character codes
  // 'Zeno' would come before 'alba'.
  expect(names(known, [], 'D')).toEqual(['alba', 'zeno']);
});
