import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import appConfig from '@/config';
import { translation } from '@/i18n';
import { samplePlayers } from '@/players/list/samplePlayers';
import type { PlayerPickerRequest } from '@/store/records/requests';
import { setAllPlayers } from '@/store/slices/player';
import { store } from '@/store/store';
import { PlayersComparison } from './PlayersComparison';

jest.mock('@/settings', () => {
  const { settings } = jest.requireActual('@/settings');
  return { settings: { ...settings, comparedExamples: ['ZAPPALORI', 'ADUNTI'] } };
});

/** What it draws is tried in the browser. */
jest.mock('./comparison/ComparisonCard', () => ({ ComparisonCard: () => null }));
jest.mock('@/analytics', () => ({ ...jest.requireActual('@/analytics'), trackEvent: jest.fn() }));

const view = (season_id?: string) => (
  <Provider store={store}>
    <PlayersComparison season_id={season_id} isMantra={false} />
  </Provider>
);

/** From the top to the end of the page. */
function choosers() {
  const scroller = screen.getByTestId('comparisons');
  fireEvent(scroller, 'layout', { nativeEvent: { layout: { height: 800 } } });
  for (let pair = 0; pair < 5; pair++) fireEvent(scroller, 'contentSizeChange', 390, 1000);
  return screen.getAllByTestId(/^compared-[01]$/);
}
const shown = () => choosers().map((chooser) => chooser.props.accessibilityLabel.toLowerCase());

const nobody = 'seleziona giocatore';
const slot = [nobody, nobody];

async function pick(place: number, name: string) {
  fireEvent.press(choosers()[place] as never);
  const request = store.getState().appGeneral.inputModal as PlayerPickerRequest;
  await act(async () => request.handleRowClick(samplePlayers.find((player) => player.name === name)));
}

beforeAll(() => translation.changeLanguage('it'));
beforeEach(() => {
  store.dispatch(setAllPlayers({ [appConfig.currentSeason]: [...samplePlayers] }));
});

test('each league keeps a list of its own, whatever was picked before the league was known', async () => {
  const { rerender } = render(view('amici'));
  expect(shown()).toEqual(['zappalori', 'adunti', ...slot]);
  await pick(1, 'MERLAZZO');
  expect(shown()).toEqual(['zappalori', 'merlazzo', ...slot]);

  rerender(view());
  await pick(2, 'GROPPARO');
  expect(shown()).toEqual(['zappalori', 'adunti', 'gropparo', nobody, ...slot]);
  rerender(view('amici'));
  expect(shown()).toEqual(['zappalori', 'merlazzo', ...slot]);
  rerender(view('colleghi'));
  expect(shown()).toEqual(['zappalori', 'adunti', ...slot]);
  rerender(view());
  expect(shown()).toEqual(['zappalori', 'adunti', ...slot]);
});

test('who clears everybody does not get the examples back at once', async () => {
  render(view('vuota'));
  for (const side of [0, 1]) {
    await act(async () => fireEvent.press(screen.getByTestId(`compared-${side}-x-btn`)));
  }
  expect(shown()).toEqual(slot);
});

test('a picker that was opened before the players were there gets them', () => {
  store.dispatch(setAllPlayers({}));
  render(view('presto'));
  fireEvent.press(screen.getByTestId('compared-0'));
  act(() => void store.dispatch(setAllPlayers({ [appConfig.currentSeason]: [...samplePlayers] })));
  expect(shown()).toEqual(['zappalori', 'adunti', ...slot]);
  expect(store.getState().appGeneral.inputModal).toMatchObject({ options: samplePlayers });
});

test('a pair is drawn when one comes near to it, and stays', async () => {
  render(view('lunga'));
  const scroller = screen.getByTestId('comparisons');
  const pairs = () => screen.getAllByTestId('compared-0').length;
  const scrollTo = (y: number) => fireEvent.scroll(scroller, { nativeEvent: { contentOffset: { y } } });
  fireEvent(scroller, 'layout', { nativeEvent: { layout: { height: 700 } } });
  fireEvent(scroller, 'contentSizeChange', 390, 1500);
  expect(pairs()).toBe(1);
  scrollTo(200);
  expect(pairs()).toBe(2);
  scrollTo(0);
  expect(pairs()).toBe(2);
});
