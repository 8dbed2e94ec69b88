/*
 * Presses through both ways to choose statistics: the sheet for the one that the ranking goes by,
 * and the dialog that saves several. The first test works on the app's store and sets the state it
 * needs before rendering; the second gets everything through props and watches the callback.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { phone } from '@/components/testing/phone';
import { translation } from '@/i18n';
import { advancedStats } from '@/players/catalogue/advancedStats';
import { defaultPlayerListStats } from '@/players/list/defaultStatistics';
import { setOpenStatsSelector, setSelectedStat } from '@/store/slices/appGeneral';
import { store } from '@/store/store';
import { FilterStats } from '../FilterStats';
import { StatsSelector } from './StatsSelector';

// Jest lifts this call above the imports, so the factory has to load the mock itself.
jest.mock('@gorhom/bottom-sheet', () => jest.requireActual('@/components/testing/sheetMock'));

const press = (testID: string) => fireEvent.press(screen.getByTestId(testID));

beforeAll(() => translation.changeLanguage('it'));
afterEach(() => jest.useRealTimers());

test('the ranking goes by the statistic that is tapped, and the sheet closes', async () => {
  jest.useFakeTimers();
  // The id is enough to mark a chip; this object has no name.
  store.dispatch(setSelectedStat({ id: 'fmv', title: 'FMV' }));
  store.dispatch(setOpenStatsSelector(true));
  render(<StatsSelector />, { wrapper: phone });
  // getByRole throws on a second match, so this also checks that a single chip is selected.
  expect(screen.getByRole('button', { selected: true })).toHaveTextContent('Fmv');
  fireEvent.press(screen.getByText('Assist Totali'));
  expect(store.getState().appGeneral.selectedStat).toMatchObject({ id: 'assist', name: 'Assist Totali' });
  // The sheet closes after a delay of 200 ms, and only then is the flag cleared.
  await act(async () => jest.advanceTimersByTime(200));
  expect(store.getState().appGeneral.openStatsSelector).toBe(false);
});

test('statistics are saved when they are confirmed, at most as many as there may be', () => {
  const save = jest.fn();
  const most = 16;
  render(
    <FilterStats
      onSavedStats={save}
      savedSelection={null}
      defaultSelection={defaultPlayerListStats}
      maxStatsSelection={most}
      filterMap={advancedStats()}
    />,
    { wrapper: phone },
  );
  // The query gives null when the text is absent, where getByText would throw.
  const refusal = () => screen.queryByText(/selezionare massimo 16 statistiche/);
  press('filter-stats-btn-FS');
  // The default selection has 15 statistics, so this sixteenth one is still accepted and the next
  // is refused.
  press('penalties-stat');
  screen.getByText('Selezionato 16 / 16 statistiche');
  expect(refusal()).toBeNull();
  press('gs-stat');
  expect(refusal()).not.toBeNull();
  press('max-statistics-x-close-btn');
  expect(refusal()).toBeNull();

  // Closing without confirming drops the sixteenth statistic, hence the 15 after reopening.
  press('multi-selection-x-close-btn');
  expect(save).not.toHaveBeenCalled();
  press('filter-stats-btn-FS');
  screen.getByText('Selezionato 15 / 16 statistiche');
  press('gs-stat');
  press('multi-selection-action-btn');
  // `gs` is saved without the `penalties` of the abandoned round, in one single call.
  expect(save.mock.calls).toEqual([[{ ...defaultPlayerListStats, goalkeeper: ['gs'] }]]);
  expect(screen.queryByTestId('gs-stat')).toBeNull();
});
