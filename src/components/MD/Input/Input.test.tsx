/*
 * Runs each kind of Input against the app's real store and checks what reaches `onChange` and what
 * request for the app-wide player picker the store holds. That picker is not drawn here: a test
 * opens it through a control, reads the request from the store and calls its row handler. The
 * store is shared by the tests, so the request is cleared before each one.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef, type ReactElement } from 'react';
import { Provider } from 'react-redux';
import type { PlayerPickerRequest } from '@/store/records/requests';
import { setInputModal } from '@/store/slices/appGeneral';
import { store } from '@/store/store';
import type { InputHandle } from './Autocomplete';
import { Input } from './Input';

/**
 * The accent in the first name matters: the search test types it without.
 */
const players = [
  { player_id: 7, name: 'Niccolò Bruni' },
  { player_id: 9, name: 'Corsi' },
];
const [bruni, corsi] = players;

const wrapped = (input: ReactElement) => <Provider store={store}>{input}</Provider>;
/**
 * False once a request is closed or cleared, otherwise the request with its handler.
 */
const request = () => store.getState().appGeneral.inputModal as PlayerPickerRequest | false | undefined;
/**
 * Does what a pressed row would do. `act` lets the renders that follow the dispatch finish first.
 */
const pickInPicker = (row: unknown) => act(() => (request() as PlayerPickerRequest).handleRowClick(row));

// A request left open by one test would otherwise be found by the next.
beforeEach(() => store.dispatch(setInputModal(false)));

describe('each type reports', () => {
  // One mock serves all rows, because their elements are built together with the table.
  const report = jest.fn();
  const list = { options: players, optionLabel: 'name', onChange: report, testID: 'it' } as const;

  // A row holds its title, the control, the act of choosing and the arguments expected in
  // `onChange`.
  test.each<[string, ReactElement, () => void, unknown[]]>([
    [
      'input',
      <Input key="0" value="" onChange={report} testID="it" />,
      () => fireEvent.changeText(screen.getByTestId('it'), 'Virtus'),
      [{ target: { value: 'Virtus' }, value: 'Virtus' }],
    ],
    [
      'select',
      <Input key="0" {...list} type="select" valueLabel="player_id" />,
      () => {
        // The first press opens the list, the second picks from it.
        fireEvent.press(screen.getByTestId('it'));
        fireEvent.press(screen.getByText('Corsi'));
      },
      [{ target: { value: 9 } }, 9],
    ],
    [
      'amount',
      <Input key="0" type="amount" value={7} onChange={report} testID="it" />,
      () => fireEvent.press(screen.getByTestId('it-add')),
      [8],
    ],
    [
      'autocomplete, its own list',
      <Input key="0" {...list} type="autocomplete" />,
      () => {
        fireEvent.press(screen.getByTestId('it'));
        fireEvent.changeText(screen.getByTestId('it-search-DP'), 'niccolo');
        // Shows that the list has been narrowed, and not merely that the wanted name is in it.
        expect(screen.queryByText('Corsi')).toBeNull();
        fireEvent.press(screen.getByText('Niccolò Bruni'));
      },
      [null, bruni],
    ],
    [
      'autocomplete, the player picker',
      <Input key="0" {...list} type="autocomplete" isCardTableModal />,
      () => {
        fireEvent.press(screen.getByTestId('it'));
        pickInPicker(corsi);
        // A single pick closes the picker by itself, after the report.
        expect(request()).toBe(false);
      },
      [{ target: { value: corsi } }, corsi],
    ],
    [
      'autocomplete, its cross',
      <Input key="0" {...list} type="autocomplete" value={corsi} cancelButtonVisible />,
      () => fireEvent.press(screen.getByTestId('it-x-btn')),
      [null, null],
    ],
  ])('%s', (_, input, choose, expected) => {
    // Calls from the rows before would otherwise count.
    report.mockClear();
    render(wrapped(input));
    choose();
    // Compares the whole list of calls, so a control that reports twice fails as well.
    expect(report.mock.calls).toEqual([expected]);
  });
});

test('a picker that stays open reports to the newest handler', () => {
  // Each handler adds to the squad it was drawn with. After the first pick the squad is [Niccolò
  // Bruni], and the second must build on that. A handler kept from the first render would give
  // [Corsi] alone.
  const squads: string[][] = [];
  const input = createRef<InputHandle>();
  const draw = (squad: string[]) =>
    wrapped(
      <Input
        ref={input}
        type="autocomplete"
        hideInput
        multiple
        options={players}
        onChange={(_, player) => squads.push([...squad, player?.name ?? ''])}
      />,
    );
  const { rerender } = render(draw([]));
  act(() => input.current?.openModal());
  pickInPicker(bruni);
  rerender(draw(squads.at(-1) ?? []));
  pickInPicker(corsi);
  expect(squads.at(-1)).toEqual(['Niccolò Bruni', 'Corsi']);
  // `multiple` has kept the request open, and the other members are the defaults of a control that
  // sets none.
  expect(request()).toMatchObject({ showColumns: ['role', 'name'], searchBy: 'name', showFilterModal: true });
});

test('an open picker follows the options of the control that opened it, and of no other', () => {
  // Both controls get new options in one render, but only `mine` has asked for the picker.
  const draw = (mine: typeof players | undefined, other: typeof players) =>
    wrapped(
      <>
        <Input type="autocomplete" isCardTableModal options={mine} testID="mine" />
        <Input type="autocomplete" isCardTableModal options={other} />
      </>,
    );
  const { rerender } = render(draw(undefined, players));
  fireEvent.press(screen.getByTestId('mine'));
  // Opened before its options are there, as while players are loading.
  expect(request()).toMatchObject({ options: undefined });
  rerender(draw(players, []));
  expect(request()).toMatchObject({ options: players });

  // With the request closed, further options must not bring it back, although the control has
  // opened it before.
  act(() => void store.dispatch(setInputModal(false)));
  rerender(draw([], players));
  expect(request()).toBe(false);
});

test.each<[string, ReactElement]>([
  ['select', <Input key="0" disabled type="select" options={['uno', 'due']} value="uno" testID="it" />],
  [
    'autocomplete',
    <Input key="0" disabled type="autocomplete" options={['uno', 'due']} value="uno" testID="it" />,
  ],
  ['picker', <Input key="0" disabled type="autocomplete" isCardTableModal options={[]} testID="it" />],
  ['button', <Input key="0" disabled type="autocomplete" buttonVersion options={[]} testID="it" />],
])('a disabled %s opens nothing', (kind, input) => {
  // Both ways to open are checked: no option of an own list on the screen, and no request in the
  // store.
  render(wrapped(input));
  fireEvent.press(screen.getByTestId(kind === 'button' ? 'it-aut-btn' : 'it'));
  expect(screen.queryByText('due')).toBeNull();
  expect(request()).toBe(false);
});

test('a disabled amount takes neither presses nor typing', () => {
  const report = jest.fn();
  render(<Input type="amount" disabled value={7} onChange={report} />);
  fireEvent.press(screen.getByTestId('add-NS'));
  // On an active control this press would open the field for typing.
  fireEvent.press(screen.getByText('7'));
  expect(screen.queryByTestId('edit-NS')).toBeNull();
  expect(report).not.toHaveBeenCalled();
});
