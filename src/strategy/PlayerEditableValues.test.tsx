/*
 * Tests the editing sheet against the real store, with the function that saves an entry replaced
 * by a mock. Most edits run the whole way: a press on the sheet stores a request, the value
 * dialogs rendered beside it answer, and the mock shows which fields would be saved. Timers are
 * fake, because both the dialogs' answers and the tier picks arrive after a delay. The store is
 * shared by all tests, so each one sets the open strategy itself and the hooks below reset the
 * rest.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { generalApi } from '@/api/main/generalApi';
import { type TextKey, translation } from '@/i18n';
import type { PlayerWithStats } from '@/store/records/players';
import type { PlayerStrategy, Strategy } from '@/store/records/strategies';
import { openCloneModal, setPlayerModal } from '@/store/slices/appGeneral';
import { setStrategy } from '@/store/slices/strategy';
import { store } from '@/store/store';
import { PlayerEditableValues } from './PlayerEditableValues';
import { savePlayerStrategy } from './savePlayerStrategy';
import { UpdatePlayerInfoModals } from './UpdatePlayerInfoModals';

// The other exports stay real, since the sheet also takes `selectIsWaiting` from this module.
jest.mock('./savePlayerStrategy', () => ({
  ...jest.requireActual('./savePlayerStrategy'),
  savePlayerStrategy: jest.fn(),
}));

const player = { player_id: 'p1', tit_index: 4, classic_10_no_mod_median: 4.3 } as PlayerWithStats;
const entry: PlayerStrategy = { player_id: 'p1', strategy_id: 's1', notes: ['comment$$Ok', 'bonus'] };

/**
 * Puts the user's own strategies straight into the query cache, without a request. Whether the
 * open strategy s1 is among them decides between an edit and the offer of a copy.
 */
const setOwn = (...own: string[]) => {
  const strategies = own.map((strategy_id) => ({ strategy_id }) as Strategy);
  return store.dispatch(generalApi.util.upsertQueryData('getStrategies', undefined, strategies));
};

function open() {
  const strategy = { strategy_id: 's1' } as Strategy;
  store.dispatch(setStrategy(strategy));
  store.dispatch(setPlayerModal({ player, isMantra: false, playerStrategy: entry }));
  const sheet = { player, playerStrategy: entry, credits: 500, isMantra: false };
  render(
    <Provider store={store}>
      <PlayerEditableValues {...sheet} />
      <UpdatePlayerInfoModals />
    </Provider>,
  );
}
/**
 * A tile's accessible name is its label followed by a figure or a dash, hence the pattern after
 * the label.
 */
const press = (label: TextKey) =>
  fireEvent.press(screen.getByRole('button', { name: new RegExp(`^${translation.t(label)} [\\d-]`) }));
/**
 * The async variant also lets promises settle between timers, and `act` applies the state changes
 * they cause.
 */
const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

beforeEach(async () => {
  jest.useFakeTimers();
  await setOwn('s1');
  jest.spyOn(console, 'log').mockImplementation();
});
// Clearing the mocks empties their recorded calls, so a test can count saves from zero.
afterEach(() => {
  store.dispatch(openCloneModal(false));
  jest.useRealTimers();
  jest.clearAllMocks();
});

test('every edit saves its own field', async () => {
  open();
  // The average price: a median of 4.3 percent of 500 credits is 21.5, shown as 22.
  expect(screen.getByText('22')).toBeVisible();
  const { player_id, strategy_id } = entry;

  // The sheet is never given the edited entry back, so its price stays missing and the dialog
  // starts from 1 both times. That is why the button to press is called 1 even after a price was
  // saved.
  const typePrice = async (typed: string) => {
    press('set_price_label');
    fireEvent.press(screen.getByRole('button', { name: '1' }));
    fireEvent.changeText(screen.getByTestId('value-dialog-amount'), typed);
    fireEvent.press(screen.getByTestId('dialog-action-btn'));
    await wait(100);
  };
  await typePrice('5000');
  // The upper limit applies before saving and does not depend on the sheet's 500 credits.
  expect(savePlayerStrategy).toHaveBeenLastCalledWith({ player_id, strategy_id, price: 1000 });
  await typePrice('11.7');
  const price = { price: 11, percentage: 2.2, perc_price: 2.2 };
  // The fraction is cut off, not rounded: 11.7 becomes 11. As 11 of 500 credits is 2.2 percent,
  // the open sheet's entry gains both percentages, while the save receives the price alone.
  expect(savePlayerStrategy).toHaveBeenLastCalledWith({ player_id, strategy_id, price: 11 });
  const { playerModal, updatedElement } = store.getState().appGeneral;
  expect((playerModal || undefined)?.playerStrategy).toEqual({ ...entry, ...price, notes: ['bonus'] });
  expect(updatedElement).toBe('p1');

  press('reliability_label');
  fireEvent.press(screen.getByRole('radio', { name: '4' }));
  await wait(100);
  expect(savePlayerStrategy).toHaveBeenLastCalledWith({ player_id, strategy_id, aff_index: 4 });

  fireEvent.press(screen.getByRole('radio', { name: 'Terza' }));
  fireEvent.press(screen.getByRole('radio', { name: '-' }));
  await wait(200);
  // Three calls came before: two prices and one index. Both tier picks are saved, in the order of
  // the presses, as the second does not cancel the timer of the first.
  expect(jest.mocked(savePlayerStrategy).mock.calls.slice(3)).toEqual([
    [{ player_id, strategy_id, fascia: 3 }],
    [{ player_id, strategy_id, fascia: 0 }],
  ]);
});

test('the picked tier stays until the entry gets another one, as after a refusal', async () => {
  store.dispatch(setStrategy({ strategy_id: 's1' } as Strategy));
  const sheet = { player, credits: 500, isMantra: false };
  const withTier = (fascia: number) => (
    <Provider store={store}>
      <PlayerEditableValues {...sheet} playerStrategy={{ ...entry, fascia }} />
    </Provider>
  );
  const { rerender } = render(withTier(1));
  const pick = (name: string) => fireEvent.press(screen.getByRole('radio', { name }));
  const chosen = () => screen.getByRole('radio', { checked: true });
  pick('Terza');
  pick('Quarta');
  // Starting from tier 1, saved values arrive while Quarta is picked. The late 3 must not push the
  // pick back, 4 confirms it, and the return to 1 stands for a refusal and has to show.
  for (const [saved, shown] of [
    [3, 'Quarta'],
    [4, 'Quarta'],
    [1, 'Top'],
  ] as const) {
    rerender(withTier(saved));
    expect(chosen()).toHaveTextContent(shown);
  }
});

test('what nobody knows is a dash', () => {
  const sheet = { player: { ...player, classic_10_no_mod_median: 0 }, playerStrategy: entry, credits: 500 };
  render(
    <Provider store={store}>
      <PlayerEditableValues {...sheet} isMantra={false} />
    </Provider>,
  );
  const index = (label: TextKey, value: string) =>
    screen.getByRole('button', { name: `${translation.t(label)} ${value}` });
  // The entry holds no such index, so the player's own 4 is shown. For reliability neither of them
  // has a value.
  index('formation_starting_label', '4');
  index('reliability_label', '-');
  // Two indices, the average price, the expected average and the chip for no tier.
  expect(screen.getAllByText('-')).toHaveLength(5);
});

test.each([
  ['B', 'Quarta', { fascia_second: 0 }, 'Semi-Top'],
  ['Dc', 'Semi-Top', { fascia: 0 }, '-'],
  [undefined, 'Semi-Top', { fascia: 0 }, '-'],
])(
  'opened from the mantra table %s, the sheet plans the tier of that role',
  async (role, shown, change, next) => {
    // The player's roles are Dc and B, with tier 2 for the first and 4 for the second. Clearing
    // the tier of B saves 0 in `fascia_second` and falls back to the first role's Semi-Top,
    // whereas clearing Dc, or no role at all, leaves nothing to fall back on.
    store.dispatch(setStrategy({ strategy_id: 's1' } as Strategy));
    const sheet = { player: { ...player, mantra_roles: ['Dc', 'B'] } as PlayerWithStats, credits: 500, role };
    render(
      <Provider store={store}>
        <PlayerEditableValues
          {...sheet}
          isMantra
          playerStrategy={{ ...entry, fascia: 2, fascia_second: 4 }}
        />
      </Provider>,
    );
    const chosen = () => screen.getByRole('radio', { checked: true });
    expect(chosen()).toHaveTextContent(shown);
    fireEvent.press(screen.getByRole('radio', { name: '-' }));
    expect(chosen()).toHaveTextContent(next);
    await wait(200);
    expect(jest.mocked(savePlayerStrategy).mock.calls).toEqual([
      [{ player_id: 'p1', strategy_id: 's1', ...change }],
    ]);
  },
);

test("somebody else's strategy offers a copy in place of every edit", async () => {
  await setOwn('s2');
  open();
  for (const edit of [
    () => press('set_price_label'),
    () => press('integrity_label'),
    () => fireEvent.press(screen.getByRole('radio', { name: 'Terza' })),
  ]) {
    // Closes the offer of the edit before, so that each edit has to bring it up anew.
    store.dispatch(openCloneModal(false));
    act(edit);
    // Longer than the delay of a tier pick, so a save that slipped through would have reached the
    // mock by now.
    await wait(500);
    expect(store.getState().appGeneral).toMatchObject({ cloneModal: 's1', openModal: false });
  }
  expect(savePlayerStrategy).not.toHaveBeenCalled();
});
