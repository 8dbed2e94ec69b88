import { fireEvent, render, screen } from '@testing-library/react-native';
import { translation } from '@/i18n';
import { unwrap } from '@/plain/rows';
import { samplePlayers } from '@/players/list/samplePlayers';
import { CardTable } from '@/players/table/CardTable';
import { store } from '@/store/store';
import { getMyTeamPlayers } from './getMyTeamPlayers';

beforeAll(() => translation.changeLanguage('it'));

const roster = [
  { player_id: 'gone', start_price: 5 },
  { player_id: 'OSTERNI', start_price: 3 },
  { player_id: 'ADUNTI', start_price: 20, price_discount: 1 },
  { player_id: 'MERLAZZO', start_price: 9 },
  { player_id: 'GROPPARO', start_price: 4 },
];
const prices = { ADUNTI: { price: 24 }, OSTERNI: { price: 30 }, GROPPARO: { price: 1 }, gone: { price: 4 } };
const tableOf = (day?: number) => {
  const moved = samplePlayers.map((player) =>
    player.name === 'MERLAZZO'
      ? { ...player, team: 'PIS' as const, team_name_short: 'PIS' as const }
      : player,
  );
  const players = unwrap(moved, 'player_id');
  return getMyTeamPlayers(roster, players, prices, day === undefined ? undefined : { day });
};

test('a roster runs by role and price, each player with what he has gained', () => {
  const { rows } = tableOf(7);
  expect(rows.map(({ name, team, actual_fvm, dif_fvm }) => [name, team, actual_fvm, dif_fvm])).toEqual([
    ['GROPPARO', 'ROM', 1, -3],
    ['MERLAZZO', 'PIS', undefined, undefined],
    ['OSTERNI', 'ROM', 30, 27],
    ['ADUNTI', 'ATA', 24, 3],
    ['-', undefined, 4, -1],
  ]);
});

test('the table is drawn, and shows the sheet of whoever has a club', () => {
  const { columns, rows } = tableOf(7);
  render(<CardTable columns={columns} rows={rows} virtual={false} skipOrder />);
  for (const text of ['Nome Giocatore', '7ª g', 'adunti', '24', 'Atalanta']) screen.getByText(text);

  fireEvent.press(screen.getByTestId('row-gone'));
  expect(store.getState().appGeneral.playerModal).toBeFalsy();
  fireEvent.press(screen.getByTestId('row-ADUNTI'));
  expect(store.getState().appGeneral.playerModal).toMatchObject({
    player: { player_id: 'ADUNTI', actual_fvm: 24 },
  });
});

test.each([
  [0, 'Fine St.'],
  [undefined, ''],
])('before match day %s the values are headed "%s"', (day, header) => {
  expect(tableOf(day).columns[2]?.Header).toBe(header);
});
