/*
 * Runs the filter sheet against the real store and a fake server, and checks when each choice
 * reaches the store. Filters are held back until the sheet closes, whereas a league or a picked
 * player counts at once. The store is shared by all tests, so `open` sets the selection it needs
 * and the hooks around each test put back what the sheet left behind.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { resetQueryCaches } from '@/api/resetQueryCaches';
import { serve } from '@/api/testing/fakeServer';
import { phone } from '@/components/testing/phone';
import appConfig from '@/config';
import { translation } from '@/i18n';
import { samplePlayers } from '@/players/list/samplePlayers';
import type { FiltersRequest, PlayerFilters } from '@/store/records/requests';
import {
  initialFilters,
  setInputModal,
  setOpenFilters,
  setSelectedFilters,
  setSelectedPlayersFilters,
} from '@/store/slices/appGeneral';
import { setSeason } from '@/store/slices/persisted';
import { setAllPlayers } from '@/store/slices/player';
import { store } from '@/store/store';
import { FiltersDialog } from './FiltersDialog';

// Jest lifts this call above the imports, so the replacement is loaded inside the factory rather
// than through an imported name.
jest.mock('@gorhom/bottom-sheet', () => jest.requireActual('@/components/testing/sheetMock'));

/**
 * Two leagues are needed for the league choice to appear at all. Their dates differ because the
 * options are sorted by `updated_at`.
 */
const league = (name: string, updated_at: string) => ({
  ...{ season_id: name, name, updated_at },
  season_type: 'classic' as const,
});
const older = league('Lega del Porto', '2025-08-01T10:00:00Z');
const newer = league('Lega del Faro', '2025-09-01T10:00:00Z');

const general = () => store.getState().appGeneral;
const press = (testID: string) => fireEvent.press(screen.getByTestId(testID));
/** Segments report a little after the press. */
const settle = () => act(async () => jest.advanceTimersByTime(50));

/**
 * The selection is stored before the sheet opens, as the sheet starts from what is stored. Opening
 * happens in an async `act`, which lets pending promises and the updates they cause settle before
 * the test goes on.
 */
async function open(request: Partial<FiltersRequest> = {}, selection: Partial<PlayerFilters> = {}) {
  store.dispatch(setSelectedFilters({ ...initialFilters, ...selection }));
  render(<FiltersDialog />, { wrapper: phone });
  const whole = { type: 'statsLists', isMantra: false, day: 12, ...request } as const;
  await act(async () => void store.dispatch(setOpenFilters(whole)));
}

beforeAll(() => translation.changeLanguage('it'));
beforeEach(() => {
  jest.spyOn(console, 'log').mockImplementation();
  jest.useFakeTimers();
  // Whatever is requested, the answer is both leagues.
  serve(() => [200, [older, newer]]);
  store.dispatch(setAllPlayers({ [appConfig.currentSeason]: [...samplePlayers] }));
  store.dispatch(setSeason(newer));
});
// Closes the sheet and the picker and empties the query caches while still in `act`, since
// components may be listening. Real timers come back last.
afterEach(async () => {
  await act(async () => {
    store.dispatch(setOpenFilters(false));
    store.dispatch(setInputModal(false));
    resetQueryCaches(store.dispatch);
  });
  jest.restoreAllMocks();
  jest.useRealTimers();
});

test('what is chosen holds once the sheet is closed, whatever was chosen last', async () => {
  await open();
  press('INT-stats-list');
  press('ATA-stats-list');
  press('D-stats-list');
  press('released');
  await settle();
  // Four choices have been made and the store still holds the initial filters: they live in the
  // sheet's own state until it closes.
  expect(general().selectedFilters).toEqual(initialFilters);
  press('filter-dialog-page-close');
  expect(general()).toMatchObject({
    openFilters: false,
    selectedFilters: {
      teamsSelection: ['INT', 'ATA'],
      roleSelection: ['D'],
      playerSelection: 'svincolati',
      minMatchPlayed: 0,
    },
  });
  expect(screen.queryByTestId('filter-dialog-page')).toBeNull();
});

test('a page leaves alone what it does not show', async () => {
  // Neither value can be edited on this page: `Dc` is no role of a page with `isMantra` false, and
  // the choice of released players is hidden for `transfer`. Both must survive an edit of the
  // teams.
  const elsewhere = { roleSelection: ['Dc'], playerSelection: 'svincolati' } satisfies Partial<PlayerFilters>;
  await open({ type: 'transfer' }, elsewhere);
  expect(screen.queryByTestId('released')).toBeNull();
  expect(screen.queryByText(translation.t('season_data_label'))).toBeNull();
  press('INT-stats-list');
  press('filter-dialog-page-close');
  expect(general().selectedFilters).toEqual({ ...initialFilters, ...elsewhere, teamsSelection: ['INT'] });
});

test('another league is selected at once, and there is none without one in between', async () => {
  await open();
  const selected: unknown[] = [];
  // A subscriber runs after each dispatch, so a moment without a league would leave an `undefined`
  // in the list even if the right league followed.
  const stop = store.subscribe(() => selected.push(store.getState().persisted.season?.name));
  fireEvent.press(await screen.findByRole('button', { name: /Lega del Faro/ }));
  fireEvent.press(screen.getByText('Lega del Porto'));
  stop();
  expect(selected).not.toContain(undefined);
  expect(selected.at(-1)).toBe('Lega del Porto');
});

test('picked players are followed at once, and the first pick replaces the last ones', async () => {
  store.dispatch(setSelectedPlayersFilters(['ZAPPALORI']));
  await open({ search: true });
  for (const player of [samplePlayers[1], samplePlayers[2], samplePlayers[1]]) {
    press('search-filter');
    // The picker itself is not drawn here. Pressing the field puts its request into the store, and
    // the test calls the row handler found there.
    const picker = general().inputModal;
    if (picker) act(() => picker.handleRowClick(player));
    expect(general().inputModal).toBe(false);
  }
  expect(general().selectedPlayersFilters).toEqual(['ADUNTI', 'MERLAZZO', 'ADUNTI']);
  // The same player was picked twice, so two chips share this test ID. Removing the first must
  // leave the second: it goes by place, not by player.
  fireEvent.press(screen.getAllByTestId('ADUNTI-chip')[0] as never);
  expect(general().selectedPlayersFilters).toEqual(['MERLAZZO', 'ADUNTI']);
});
