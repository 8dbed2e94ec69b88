/*
 * Pins down how players are placed for a statistic and how compareByKey orders rows. The players
 * helper builds minimal records whose player_id is their index in the list, so a case names its
 * player by position. Two shared lists feed the table of cases: one of plain numbers ending in a
 * null, one of penalty texts.
 */
import type { PlayerWithStats } from '@/store/records/players';
import { compareByKey } from './compareByKey';
import { getPositionAndTotalForStat } from './getPositionAndTotalForStat';

const players = (figures: Partial<PlayerWithStats>[]): PlayerWithStats[] =>
  figures.map((own, index) => ({
    player_id: `${index}`,
    name: `${index}`,
    role: 'D',
    mantra_roles: ['Dc'],
    team_name_short: 'PIS',
    ...own,
  }));

/**
 * Both figures hold the same numbers, so only the statistic's direction can make their places
 * differ: the 7 is fifth by gol_fatti and first by amm.
 */
const scorers = players([9, 8, 8, 8, 7, null].map((gol_fatti) => ({ gol_fatti, amm: gol_fatti })));
const takers = players(['9/9', '10/12', '0/1', '0/0', undefined].map((penalties) => ({ penalties })));

// Equal values share the best place among them. Penalties compare as numbers, so 10 beats 9, and
// takers with none scored count neither for a place nor for the total.
test.each<[string, PlayerWithStats[], string, keyof PlayerWithStats, number | undefined, number]>([
  ['the best', scorers, '0', 'gol_fatti', 1, 5],
  ['one of three equals', scorers, '2', 'gol_fatti', 2, 3],
  ['the last', scorers, '4', 'gol_fatti', 5, 5],
  ['the last, where less is better', scorers, '4', 'amm', 1, 5],
  ['somebody without a value', scorers, '5', 'gol_fatti', undefined, 5],
  ['who scored more penalties', takers, '1', 'penalties', 1, 2],
  ['who scored none', takers, '2', 'penalties', undefined, 2],
])('the place of %s', (_, list, player_id, statistic, position, total) => {
  expect(getPositionAndTotalForStat(list, { player_id }, statistic)).toEqual({ position, total });
});

test('only players who meet every condition have a place', () => {
  // The filters leave the players 2, 3 and 4 with 8, 8 and 7, plus the one without a value, hence
  // a total of 3.
  const filters = [
    ({ gol_fatti }: PlayerWithStats) => gol_fatti !== 9,
    ({ player_id }: PlayerWithStats) => player_id !== '1',
  ];
  const place = (player_id: string) =>
    getPositionAndTotalForStat(scorers, { player_id }, 'gol_fatti', filters);
  expect(place('4')).toEqual({ position: 3, total: 3 });
  expect(place('0')).toEqual({ position: undefined, total: 3 });
});

test('names sort by their characters, and an absent one moves nobody', () => {
  const named = ['abele', 'ZANI', 'Abele'].map((name) => ({ name }));
  const sorted = named.sort((a, b) => compareByKey(a, b, 'name', true));
  expect(sorted.map(({ name }) => name)).toEqual(['Abele', 'ZANI', 'abele']);
  expect(compareByKey<{ name?: string }>({ name: 'ZANI' }, {}, 'name', true)).toBe(0);
});
