/*
 * Checks the two ways in which a real club's players reach the lines of the pitch: starters in
 * order spread over a module's places, and a probable lineup matched with the rows of its table.
 * Both tests draw on the same eleven players, a to k, whose order stands for the way from the
 * goalkeeper to the forwards.
 */
import type { PlayerWithStats } from '@/store/records/players';
import type { ProbableLineup } from '@/store/records/seasons';
import { getFormazione } from './getFormazione';
import { getTitolariData } from './getTitolariData';

const ids = ['a', 'b', 'c', 'd', 'e', 'f', 'g', 'h', 'i', 'j', 'k'];

/**
 * Everybody has the same role, so a line in the results can come from nothing but the order of the
 * starters.
 */
const players: PlayerWithStats[] = ids.map((player_id) => ({
  ...{ player_id, name: player_id.toUpperCase(), team_name_short: 'PIS' },
  ...{ role: 'D', mantra_roles: ['Dc'], fmv: 6 },
}));

const starters = ids.map((player_id) => ({ player_id }));

// Lines read backwards, as the last one given is drawn first: in 4-3-3 the defenders b, c, d, e
// come out as edcb. A null starter and the unknown id x each keep their place as a dash, so nobody
// behind them moves up.
test.each([
  ['4-3-3', starters, { P: 'a', D: 'edcb', E: '', C: 'hgf', T: 'ji', A: 'k' }],
  ['3-3-2-2', starters, { P: 'a', D: 'dcb', E: '', C: 'gfe', T: 'ih', A: 'kj' }],
  ['3-5-2', starters, { P: 'a', D: 'dcb', E: 'fe', C: 'ihg', T: '', A: 'kj' }],
  [
    '4-3-3',
    [...starters.slice(0, 2), null, { player_id: 'x' }, ...starters.slice(4)],
    { P: 'a', D: 'e--b', E: '', C: 'hgf', T: 'ji', A: 'k' },
  ],
  ['unknown', starters, { P: 'a', D: '', E: '', C: '', T: '', A: '' }],
])("a club's %s line by line", (module, eleven, expected) => {
  const lines = Object.entries(getFormazione(players, eleven, module));
  const drawn = lines.map(([line, placed]) => [
    line,
    placed.map((player) => player?.player_id ?? '-').join(''),
  ]);
  expect(Object.fromEntries(drawn)).toEqual(expected);
});

test('probable starters stand on the pitch as their table shows them; a club without a lineup has neither', () => {
  const columns = [{ accessor: 'name' }];
  const table = (...rows: object[]) => ({ columns, rows: rows as { player_id: string }[] });
  const tables = {
    titolari: table({ player_id: 'a', fmv: 7 }, { player_id: 'b' }),
    riserve: table({ player_id: 'c', deployability: '6.1' }),
  };
  // Nobody in the table is called k, so the first place in D stays undefined, and b keeps the
  // second.
  const lineup = { lineup: { P: ['a'], D: ['k', 'b'] }, module: '4-3-2-1' } as Partial<ProbableLineup>;
  const { casa, fuori } = getTitolariData(
    { Pisa: lineup as ProbableLineup },
    { one: { home_team: 'Pisa', away_team: 'Como' } },
    'one',
    { casa: tables, fuori: tables },
    Object.fromEntries(players.map((player) => [player.player_id, player])),
    true,
  );
  expect(casa).toMatchObject({
    modulo: '4-3-2-1',
    team: 'Pisa',
    riserve: { columns, rows: [{ name: 'C', deployability: '6.1' }] },
  });
  // The table's fmv of 7 wins over the record's 6; the row of b has none, so the record's stays.
  expect(casa.titolari.rows).toMatchObject([
    { name: 'A', fmv: 7, isCreatorValue: true },
    { name: 'B', fmv: 6 },
  ]);
  expect(casa.riserve.rows[0]).not.toHaveProperty('isCreatorValue');
  expect(casa.formazione).toMatchObject({ P: [casa.titolari.rows[0]], D: [undefined, { name: 'B' }], A: [] });
  // Both sides get the same tables, so the rows are empty here because Como has no lineup.
  expect(fuori).toMatchObject({
    team: 'Como',
    formazione: { P: [], D: [] },
    titolari: { columns, rows: [] },
    riserve: { rows: [] },
  });
});
