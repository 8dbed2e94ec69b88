import type { LineupCriterion } from '@/lineup/best/LineupPlayer';
import { sampleSquad } from '@/lineup/sampleSquad';
import { unwrap } from '@/plain/rows';
import type { PlayerTableRow } from '@/players/table/PlayerTableRow';
import { fieldedPlayers, lineupPool, lineupValue } from './lineup';

/** Who cannot play. */
const absences: Record<string, Partial<PlayerTableRow>> = {
  MALINORCZAK: { isInjured: true },
  'ALTIBRANDINI T.': { isDisqualified: true },
  TAGLIABOSCOTTI: { isAfrica: true },
  HAUKEGAARD: { isUnlisted: true },
};
const roster = sampleSquad.map((player) => ({ ...player, ...absences[player.name] }));

const eleven = (players: readonly PlayerTableRow[], isMantra: boolean, criterion: LineupCriterion) =>
  fieldedPlayers(lineupPool(players, isMantra), unwrap(players, 'player_id'), isMantra, '4-3-3', criterion);

test('the best of each line who can play are fielded, and their values added up', () => {
  const fielded = eleven(roster, false, 'fmv');
  expect(fielded.map(({ name }) => name).sort()).toEqual(
    [
      'TORBI',
      ...['DE GRANDIS', 'OSTERVALD', 'SPAGNOLETTELLI', 'VUKASOVEC'],
      ...['LODIGIAROTTI C.', 'ORLANDINI-BAYE', 'VASCONDELIM M.'],
      ...['ADUNTI', 'MAMBOURANE T.', 'JASTRZEMEK'],
    ].sort(),
  );
  // 4.9 + 25.2 + 22.2 + 22.8, and 0.4 less for each on the last five days.
  expect(lineupValue(fielded, 'fmv', 'sum')).toBe('75.1');
  expect(lineupValue(fielded, 'fmv_5', 'sum')).toBe('70.7');
});

test('a mantra eleven has eleven players, none of them out', () => {
  const fielded = eleven(roster, true, 'fmv');
  expect(new Set(fielded.map(({ player_id }) => player_id)).size).toBe(11);
  expect(fielded.filter(({ name }) => absences[name])).toEqual([]);
});

test('scores that are missing or on their way count as 0, and so do free places', () => {
  const scored = (deployability?: string) => ({ ...roster[1], deployability }) as PlayerTableRow;
  expect(
    lineupValue(
      [scored('8.8'), scored('2.2'), scored('-'), scored('loading'), scored()],
      'deployability',
      'avg',
    ),
  ).toBe('1.0');
  expect(lineupValue([], 'deployability', 'avg')).toBe('0.0');
});
