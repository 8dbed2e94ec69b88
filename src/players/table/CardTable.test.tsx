/*
 * Renders the table with one or two players, presses rows, buttons, scores and headers, and checks
 * what reaches the callbacks, the app's store or the screen. A helper supplies the usual two rows
 * and each test overrides what it needs. The store is the app's own and keeps its state between
 * tests, so a test that reads it has to set or close what it looks at first.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { translation } from '@/i18n';
import { setPlayerModal } from '@/store/slices/appGeneral';
import { store } from '@/store/store';
import { CardTable, type CardTableProps } from './CardTable';
import { getBarColor } from './lastMatches/bars';
import type { PlayerTableRow } from './PlayerTableRow';

// Some texts and labels below are matched in Italian, such as "Apri Giocatore" and "rinviata".
beforeAll(() => translation.changeLanguage('it'));

const keeper: PlayerTableRow = {
  player_id: 'k',
  name: 'SPARAVENTI',
  role: 'P',
  mantra_roles: ['Por'],
  team: 'LEC',
  team_name_short: 'LEC',
};
const forward: PlayerTableRow = { ...keeper, player_id: 'f', name: 'MONTESECCO', role: 'A' };

/**
 * The table's props come last, so a test can replace the rows. Without the virtual list every row
 * is mounted and can be found.
 */
const show = (table: CardTableProps) =>
  render(<CardTable rows={[forward, keeper]} virtual={false} {...table} />);
const press = (player_id: string) => fireEvent.press(screen.getByTestId(`row-${player_id}`));

test('a press on a row chooses it, or does what its name does, unless the player is taken', () => {
  const handleClick = jest.fn();
  const onRowClicked = jest.fn();
  const columns = [{ accessor: 'mv' }, { accessor: 'name_with_team', handleClick }];
  const { rerender } = show({ columns, onRowClicked });
  press('k');
  // The rows are not selectable here, so the press runs the handler of the name's column with the
  // whole row, and not `onRowClicked`.
  expect(handleClick.mock.calls).toEqual([[keeper]]);
  expect(onRowClicked).not.toHaveBeenCalled();

  const taken = { ...forward, used: true };
  rerender(
    <CardTable rows={[keeper, taken]} virtual={false} selectableRows {...{ columns, onRowClicked }} />,
  );
  // Now that rows are selectable, the same press goes to `onRowClicked`, and the taken forward's
  // press goes nowhere. The mocks are not cleared, so the single call of `handleClick` is the one
  // from before.
  press('k');
  press('f');
  expect(onRowClicked.mock.calls).toEqual([[keeper]]);
  expect(handleClick).toHaveBeenCalledTimes(1);
});

test('the buttons in a row act for themselves', () => {
  const onRowClicked = jest.fn();
  const onRowUpdate = jest.fn();
  const clubless = { ...forward, team: undefined, team_name_short: '' };
  show({
    rows: [{ ...keeper, used: true }, clubless],
    columns: [{ accessor: 'open' }, { accessor: 'delete' }],
    selectableRows: true,
    onRowClicked,
    onRowUpdate,
    testID: 'roster',
  });
  // Row 1 is the second one, the forward; the update carries just his id.
  fireEvent.press(screen.getByTestId('delete-row-1-roster-SRC'));
  expect(onRowUpdate.mock.calls).toEqual([['delete', 'f']]);

  // The modal is closed before each press, else the keeper's would still be open and hide that the
  // button of the player without a club opens nothing. The keeper's opens although he is taken.
  const opened = screen.getAllByLabelText(/^Apri Giocatore/).map((button) => {
    store.dispatch(setPlayerModal(false));
    fireEvent.press(button);
    const { playerModal } = store.getState().appGeneral;
    return playerModal ? playerModal.player.player_id : undefined;
  });
  expect(opened).toEqual(['k', undefined]);
  expect(onRowClicked).not.toHaveBeenCalled();
});

test('a press on a score asks for its reasons, but one on a creator’s score is the row’s', () => {
  const onRowClicked = jest.fn();
  const byCreator = { ...forward, deployability: '8.5', isCreatorValue: true };
  const rows = [{ ...keeper, deployability: '6.0' }, byCreator];
  show({ rows, columns: [{ accessor: 'deployability' }], selectableRows: true, onRowClicked });
  // Read anew on each call, because the store's state is replaced when an action changes it.
  const explained = () => store.getState().appGeneral.deploymentModalData?.data;
  fireEvent.press(screen.getByText('6.0'));
  expect(explained()).toEqual(rows[0]);
  expect(onRowClicked).not.toHaveBeenCalled();
  fireEvent.press(screen.getByText('8.5'));
  // Still the keeper's data: the press on the creator's score left the store alone and went to the
  // row.
  expect(explained()).toEqual(rows[0]);
  expect(onRowClicked.mock.calls).toEqual([[byCreator]]);
});

test('each of a club’s latest results tells its score, and leaves the row alone', async () => {
  const onRowClicked = jest.fn();
  const match = { home_team: 'Lecce', away_team: 'Inter', home_result: 0, away_result: 3 };
  const last_5 = [
    { ...match, result: 'loss' as const },
    { ...match, home_result: 2, away_team: 'Pisa', result: 'draw' as const },
  ];
  const columns = [{ accessor: 'name_with_last_match' }];
  show({ rows: [{ ...keeper, last_5 }], columns, selectableRows: true, onRowClicked });
  // `getByText` fails unless exactly one element matches, so only one of the two results may show
  // this mark.
  fireEvent.press(screen.getByText('X'));
  // The score is awaited because it need not be there right after the press.
  await screen.findByText('LEC 0 - 3 INT');
  expect(onRowClicked).not.toHaveBeenCalled();
});

// One turn through the advice ends in null, an explicit value for no advice, while a row that
// never had any starts from undefined.
test.each([
  [undefined, 'up'],
  ['up', 'down'],
  ['down', 'bet'],
  ['bet', null],
] as const)('a press on the advice %s makes it %s', (advise, next) => {
  const onRowUpdate = jest.fn();
  const row = { ...keeper, advise, deployability_id: 'd' };
  show({ rows: [row], columns: [{ accessor: 'advise' }], onRowUpdate });
  fireEvent.press(screen.getByLabelText(/^Consigli/));
  // Both ids go along with the new advice, so the receiver can tell the entry and the player.
  const change = { deployability_id: 'd', player_id: 'k', advise: next };
  expect(onRowUpdate.mock.calls).toEqual([['update_deployability_advise', change]]);
});

// Each case lays a few fields over the keeper and names the one text that must appear. A price of
// 0 and a quotazione of 0 differ on purpose: the first shows a dash, the second its digit.
test.each<[string, Partial<PlayerTableRow>, CardTableProps['columns'], string]>([
  ['a price of 0 counts as none', { price: 0 }, [{ accessor: 'price' }], '-'],
  ['another 0 is a value', { quotazione: 0 }, [{ accessor: 'quotazione' }], '0'],
  ['a fall loses its sign to the arrow', { diff_quotazione: -3 }, [change('diff_quotazione')], '3'],
  ['no change is a dash', { diff_quotazione: 0 }, [change('diff_quotazione')], '-'],
  ['a unit follows', { amm: 12 }, [{ accessor: 'amm', cellProps: { append: '%' } }], '12%'],
  [
    'a postponed match says so',
    { next_match: 'LEC – PIS', next_match_postponed: true },
    [{ accessor: 'name_next_match' }],
    'LEC – PIS rinviata',
  ],
  ['a known match is named', { next_match: 'LEC – PIS' }, [{ accessor: 'name_next_match' }], 'LEC – PIS'],
  [
    'whoever left the league is marked',
    { team: undefined, team_name_short: '' },
    [{ accessor: 'name' }],
    'sparaventi *',
  ],
])('%s', (_, fields, columns, text) => {
  show({ rows: [{ ...keeper, ...fields }], columns });
  // This is the assertion itself: it throws without a match, and a string must equal the whole
  // text, so "3" would not accept "-3".
  screen.getByText(text);
});

/**
 * Has to stay a function declaration: the table of cases above calls it while the module loads,
 * when a `const` would not be initialised yet.
 */
function change(accessor: string) {
  return { accessor, cellProps: { highlight: true } };
}

test('a match without its second club is not named', () => {
  // The text ends after the dash, as when the opponent is unknown.
  show({ rows: [{ ...keeper, next_match: 'LEC – ' }], columns: [{ accessor: 'name_next_match' }] });
  expect(screen.queryByText(/LEC/)).toBeNull();
});

test('the places follow the order that a press on a header makes', () => {
  const columns = [{ accessor: 'number' }, { accessor: 'quotazione', Header: 'Quo' }];
  show({ rows: [forward, { ...keeper, quotazione: 3 }], columns });
  const shown = () => screen.getAllByTestId(/^row-/).map(({ props }) => props.testID);
  // The forward is passed first, yet the keeper leads, since the table starts in the order of
  // roles.
  expect(shown()).toEqual(['row-k', 'row-f']);
  fireEvent.press(screen.getByLabelText('Quo'));
  fireEvent.press(screen.getByLabelText('Quo'));
  // Only the keeper has a quotazione; after the second press the forward, who has none, is on top.
  expect(shown()).toEqual(['row-f', 'row-k']);
});

test('the last match days are those of the season that is listed', () => {
  // The row is from an older season, and the listed player's `giornate` of 38 makes its day the
  // latest one.
  const gamestats = [{ player_id: 'k', season: 's_22_23', day: 38, vote: 7 }];
  show({ rows: [{ ...keeper, gamestats, giornate: 38 }], columns: [{ accessor: '5mv' }] });
  // The bar has no text to look for, so its colour is sought in the whole drawn tree.
  expect(JSON.stringify(screen.toJSON())).toContain(getBarColor('mv', 7));
});
