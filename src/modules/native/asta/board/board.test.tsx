import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { resetQueryCaches } from '@/api/resetQueryCaches';
import { serve } from '@/api/testing/fakeServer';
import appConfig from '@/config';
import { translation } from '@/i18n';
import { readAuction } from '@/modules/shared/asta/records/readAuction';
import type { Room } from '@/modules/shared/asta/room/Room';
import { getTeamPurchasesInfo } from '@/modules/shared/asta/rosters/getTeamPurchasesInfo';
import { sampleLeague, samplePlayers, samplePurchase } from '@/modules/shared/asta/testing/sampleLeague';
import type { Auction, Fantaleague, RosterSlot } from '@/store/records/auctions';
import { setAsta, setAuctionState, setTeamPurchasesInfo } from '@/store/slices/asta';
import { setAuction } from '@/store/slices/auction';
import { setCredentials, setUser } from '@/store/slices/auth';
import { setAllPlayers } from '@/store/slices/player';
import { store } from '@/store/store';
import { RoomContext } from '../RoomContext';
import { orderPlaces } from './orderPlaces';
import { selectRaiseMark } from './selectTeam';
import { COLUMN_WIDTH } from './sizes';
import { TeamsView } from './TeamsView';

const purchases = [samplePurchase('vidulich', 'lampare', 30), samplePurchase('bordin', 'lampare', 7)];

function fillStore(uid: string, fields: Partial<Fantaleague> = {}, auction: Partial<Auction> = {}) {
  const league = sampleLeague(fields);
  const facts = { purchases, players: samplePlayers, league, otherPlayers: {} };
  store.dispatch(setCredentials({ token: 'h.e30.s' }));
  store.dispatch(setUser({ user: { uid } as never }));
  store.dispatch(setAllPlayers({ [appConfig.currentSeason]: Object.values(samplePlayers) }));
  store.dispatch(setAsta(league));
  store.dispatch(setTeamPurchasesInfo(getTeamPurchasesInfo(facts)));
  store.dispatch(setAuction(readAuction(auction)));
  store.dispatch(setAuctionState({ auctionState: 'paused' }));
}

const line = {
  updateTurn: jest.fn(async () => 'written'),
  updateTeamsToSkip: jest.fn(async () => 'written'),
  updateAuctionLastUpdate: jest.fn(async () => 'written'),
};

const show = () =>
  render(
    <Provider store={store}>
      <RoomContext value={{ line } as unknown as Room}>
        <TeamsView />
      </RoomContext>
    </Provider>,
  );

beforeAll(() => translation.changeLanguage('it'));
beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
});
afterEach(async () => {
  await act(async () => resetQueryCaches(store.dispatch));
  jest.useRealTimers();
  jest.restoreAllMocks();
});

test('taking a team out of the turns sends that change alone, and the way back is offered then', async () => {
  fillStore('irma', {}, { next_turn: 'lampare', teamsToSkip: ['tortelli'] });
  show();
  fireEvent.press(screen.getByRole('button', { name: 'Lampare FC, 463 crediti, Turno di chiamata' }));
  fireEvent.press(screen.getByText('Togli Dai Turni'));
  expect(line.updateTeamsToSkip.mock.calls).toEqual([['lampare', true]]);
  expect(screen.queryByText('Togli Dai Turni')).toBeNull();

  fireEvent.press(screen.getByRole('button', { name: /Atletico Tortelli/ }));
  fireEvent.press(screen.getByText('Reinserisci Nei Turni'));
  expect(line.updateTeamsToSkip).toHaveBeenLastCalledWith('tortelli', false);
});

test('a refused expulsion keeps its question open, and the league is read again all the same', async () => {
  let isRefused = true;
  serve(() => (isRefused ? 403 : [200, {}]));
  fillStore('irma');
  show();
  fireEvent.press(screen.getByRole('button', { name: /Lampare FC/ }));
  fireEvent.press(screen.getByText('Espelli da lega'));
  const confirm = async () => {
    fireEvent.press(screen.getByTestId('expel-action-btn'));
    await act(() => jest.advanceTimersByTimeAsync(60_000));
  };
  await confirm();
  screen.getByRole('alert');
  expect(line.updateAuctionLastUpdate).toHaveBeenCalledTimes(1);

  isRefused = false;
  await confirm();
  expect(screen.queryByText('Impostazione Squadra')).toBeNull();
});

test.each([
  [/Scirocco 1987/, {}, ['Assegna Turno', 'Togli Dai Turni']],
  [/Scirocco 1987/, { asta_mode: 'random' as const }, ['Nessuna opzione']],
  [/Gabbiani Storti/, { asta_mode: 'random' as const }, ['Nessuna opzione']],
  [/Scirocco 1987/, { asta_mode: 'random' as const, raise_mode: 'ordered' as const }, ['Togli Dai Turni']],
])('nobody is expelled from %s', (name, fields, entries) => {
  fillStore('irma', fields);
  show();
  fireEvent.press(screen.getByRole('button', { name }));
  for (const entry of entries) screen.getByText(entry);
  expect(screen.queryByText('Espelli da lega')).toBeNull();
});

test('a member has no menu, but reads a head in full', async () => {
  fillStore('duilio');
  show();
  fireEvent.press(screen.getByText('Gabbiani Storti'));
  await act(() => jest.advanceTimersByTimeAsync(1000));
  screen.getByText("Gabbiani Storti\nAmministratore dell'asta");
  expect(screen.queryByText('Impostazione Squadra')).toBeNull();
});

test('a column is drawn when it comes near the screen, and stays', async () => {
  const fantateams = Array.from({ length: 40 }, (_, place) => ({
    fantateam_id: `team ${place}`,
    team_name: `Squadra ${place}`,
    max_credits: 500,
    position: place + 1,
  }));
  fillStore('irma', { fantateams });
  show();
  await act(() => jest.advanceTimersByTimeAsync(1000));
  const countColumns = () => screen.getAllByText(translation.t('max_bid_title')).length;
  const atFirst = countColumns();
  expect(atFirst).toBeLessThan(40);
  const scrollTo = (x: number) =>
    fireEvent.scroll(screen.getByTestId('board'), { nativeEvent: { contentOffset: { x, y: 0 } } });
  scrollTo(40 * COLUMN_WIDTH);
  expect(countColumns()).toBe(40);
  scrollTo(0);
  expect(countColumns()).toBe(40);
});

test('only ordered bidding marks who is on turn, and only while there is bidding', () => {
  const raise_state = [
    { fantateam_id: 'lampare', state: 'raised' as const },
    { fantateam_id: 'tortelli', state: 'folded' as const },
    { fantateam_id: 'gabbiani' },
  ];
  const marks = (raise_mode: 'free' | 'ordered', auctionState: 'running' | 'paused' | 'assign') => {
    fillStore('irma', { raise_mode }, { player_id: 'melis', fantateam_id: 'lampare', raise_state });
    store.dispatch(setAuctionState({ auctionState }));
    return ['lampare', 'tortelli', 'gabbiani'].map((id) => selectRaiseMark(store.getState(), id));
  };
  expect(marks('ordered', 'running')).toEqual([null, 'FOLD', 'TURNO']);
  expect(marks('ordered', 'paused')).toEqual([null, null, null]);
  expect(marks('ordered', 'assign')).toEqual([null, null, null]);
  expect(marks('free', 'running')).toEqual([null, null, null]);
});

test('empty places come last, but first in mantra, where the main role orders the players', () => {
  const slot = (player_id: string) => ({ ...samplePlayers[player_id] }) as RosterSlot;
  const slots = [slot('tessari'), {}, slot('okpara'), slot('melis'), {}];
  const ids = (rules: 'classic' | 'mantra') =>
    orderPlaces(slots, rules).map(({ player_id = '' }) => player_id);
  expect(ids('classic')).toEqual(['tessari', 'okpara', 'melis', '', '']);
  expect(ids('mantra')).toEqual(['', '', 'melis', 'okpara', 'tessari']);
});
