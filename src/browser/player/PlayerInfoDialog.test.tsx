import { act, fireEvent, render, screen, waitFor, within } from '@testing-library/react-native';
import { BackHandler, Modal } from 'react-native';
import { resetQueryCaches } from '@/api/resetQueryCaches';
import { type Answer, serve } from '@/api/testing/fakeServer';
import { Dialog } from '@/components/MD';
import { phone } from '@/components/testing/phone';
import appConfig from '@/config';
import { translation } from '@/i18n';
import { samplePlayers } from '@/players/list/samplePlayers';
import { openPlayerSheet } from '@/players/table/openPlayerSheet';
import type { PlayerWithStats } from '@/store/records/players';
import type { PlayerStrategy, Strategy } from '@/store/records/strategies';
import { openCloneModal, setOpenModal, setOpenNoteModal, setPlayerModal } from '@/store/slices/appGeneral';
import { type AuthUser, setCredentials, setUser } from '@/store/slices/auth';
import { setSeasonSelected } from '@/store/slices/persisted';
import { type PlayerSection, saveCopyOfPlayers, setAllPlayers, setSection } from '@/store/slices/player';
import { setStrategy } from '@/store/slices/strategy';
import { store } from '@/store/store';
import { UpdatePlayerInfoModals } from '@/strategy/UpdatePlayerInfoModals';
import { PlayerInfoDialog } from './PlayerInfoDialog';

jest.mock('@gorhom/bottom-sheet', () => jest.requireActual('@/components/testing/sheetMock'));

const player = samplePlayers[1] as PlayerWithStats;
const { player_id } = player;
const ids = { player_id, strategy_id: 's1' };
const uid = 'me';
const strategy = { ...ids, user_id: uid, credits: 500, season: appConfig.nextSeason } as unknown as Strategy;
/** Unlike other failures it is not tried again. */
const FAILED = 504;

/** Opens the sheet; `answers` are those to the paths that end so. Returns the calls. */
async function openSheet(
  entry: Partial<PlayerStrategy> = {},
  answers: Record<string, Answer | Promise<Answer>> = {},
) {
  const known: [string, Answer | Promise<Answer>][] = Object.entries({
    'v2/player-strategy': [200, [{ ...ids, ...entry }]],
    'v2/strategy': [200, [strategy]],
    ...answers,
  });
  const calls = serve(({ path }) => known.find(([end]) => path.endsWith(end))?.[1] ?? [200, []]);
  render(
    <>
      <PlayerInfoDialog />
      <UpdatePlayerInfoModals />
    </>,
    { wrapper: phone },
  );
  await act(async () => openPlayerSheet(player));
  return (end: string) => calls.flatMap(({ path, body }) => (path.endsWith(end) ? [JSON.parse(body)] : []));
}

beforeAll(() => translation.changeLanguage('it'));
beforeEach(() => {
  jest.spyOn(console, 'log').mockImplementation();
  jest.spyOn(console, 'error').mockImplementation();
  store.dispatch(setCredentials({ token: 'h.e30.s' }));
  store.dispatch(setUser({ user: { uid } as AuthUser }));
  store.dispatch(setAllPlayers({ [appConfig.currentSeason]: [...samplePlayers], s_21_22: [] }));
  store.dispatch(setStrategy(strategy));
});
afterEach(async () => {
  await act(async () => {
    for (const close of [setPlayerModal, setOpenModal, setOpenNoteModal, openCloneModal]) {
      store.dispatch(close(false));
    }
    resetQueryCaches(store.dispatch);
  });
  jest.restoreAllMocks();
});

test.each<[PlayerSection, string]>([
  ['season', 'Stats'],
  ['strategy', 'Asta'],
  ['asta', 'Asta'],
])('a player who is opened in the area "%s" shows first: %s', async (section, tab) => {
  store.dispatch(setSection(section));
  await openSheet();
  expect(screen.getByRole('tab', { selected: true })).toHaveAccessibleName(tab);
});

test('the back key closes the sheet and, once it is closed, leads back', async () => {
  const listeners = new Set<() => boolean | null | undefined>();
  jest.spyOn(BackHandler, 'addEventListener').mockImplementation((_, listener) => {
    listeners.add(listener);
    return { remove: () => listeners.delete(listener) };
  });
  await openSheet();
  expect(listeners.size).toBe(1);
  act(() => {
    for (const listener of listeners) expect(listener()).toBe(true);
  });
  expect(store.getState().appGeneral.playerModal).toBe(false);
  expect(listeners.size).toBe(0);
});

test('tags stand in the order of the catalogue, without comments and unknown ones', async () => {
  const notes = ['bonus', 'comment$$Ok', 'mai_visto', 'rigorista', 'titolare_scarso'];
  await openSheet({ notes });
  await screen.findByText('rigorista');
  const tiles = within(screen.getByTestId('player-notes')).getAllByRole('button');
  const names = ['titolarissimo', 'rigorista', 'bonus', 'aggiungi nota'];
  expect(tiles).toHaveLength(names.length);
  tiles.forEach((tile, place) => {
    within(tile).getByText(names[place] ?? '');
  });
});

test('whoever has strategies but none open gets the one that was edited last', async () => {
  store.dispatch(setStrategy(null));
  const [older, newer] = ['2024-08-01', '2024-08-20'].map((last_update) => ({
    ...strategy,
    strategy_id: last_update,
    last_update,
  }));
  await openSheet({}, { 'v2/strategy': [200, [older, newer]] });
  await waitFor(() => expect(store.getState().strategy.strategy).toMatchObject({ ...newer }));
});

test('nothing can be edited before the plan is there, which can be asked for again', async () => {
  const answers: Record<string, Answer> = { 'v2/player-strategy': FAILED };
  await openSheet({}, answers);
  const retry = await screen.findByTestId('load-retry');
  const editors = () => [screen.queryByText('aggiungi nota'), screen.queryByLabelText(/^Prezzo impostato/)];
  expect(editors()).toEqual([null, null]);
  serve(({ path }) =>
    path.endsWith('v2/player-strategy') ? [200, [{ ...ids, notes: ['bonus'] }]] : [200, []],
  );
  fireEvent.press(retry);
  await screen.findByText('bonus');
  expect(editors()).not.toContain(null);
});

test('a new comment shows at once; when it is refused the old one is back, and the editor has the new one', async () => {
  let refuse = () => {};
  const refusal = new Promise<Answer>((resolve) => {
    refuse = () => resolve(400);
  });
  const sent = await openSheet({ comment: 'Prima' }, { 'player-strategy/update': refusal });
  fireEvent.press(await screen.findByText('Prima'));
  fireEvent.changeText(screen.getByDisplayValue('Prima'), 'Dopo');
  fireEvent.press(screen.getByTestId('dialog-action-btn'));
  await screen.findByText('Dopo');
  await waitFor(() => expect(sent('player-strategy/update')).toEqual([{ ...ids, comment: 'Dopo' }]));
  refuse();
  await screen.findByText('Prima');
  await screen.findByDisplayValue('Dopo');
});

test('the price is the one of the table, which reckons with the credits of the open strategy', async () => {
  await openSheet({ price: 25, perc_price: 10 });
  await screen.findByRole('button', { name: 'Prezzo impostato 50' });
});

test("tags and comment of somebody else's strategy offer a copy", async () => {
  const app_user = { creator_id: 'c1', username: 'Zia Palmira', profile_image: null };
  const published = { ...strategy, user_id: 'somebody', app_user };
  store.dispatch(setStrategy(published));
  const answers: Record<string, Answer> = { 'v2/strategy': [200, []], 'strategy/public': [200, [published]] };
  await openSheet({ notes: ['bonus'], comment: 'Di un altro' }, answers);
  await screen.findByText('Di un altro');
  for (const text of ['bonus', 'aggiungi nota', 'Di un altro']) {
    act(() => void store.dispatch(openCloneModal(false)));
    fireEvent.press(screen.getByText(text));
    const { cloneModal, openModal, openNoteModal } = store.getState().appGeneral;
    expect([cloneModal, openModal, openNoteModal]).toEqual(['s1', false, false]);
  }
});

test('the buttons say what the person wants with the player, also after a failure', async () => {
  const interests = [{ player_id, follow: true, target: false }];
  let refuse = () => {};
  const refusal = new Promise<Answer>((resolve) => {
    refuse = () => resolve(400);
  });
  await openSheet({ target: true }, { interests: [200, interests], unfollow: refusal });
  const stop = await screen.findByText('Non Osservare Più');
  // The strategy's own mark.
  screen.getByText('Rimuovi Obiettivo');

  fireEvent.press(stop);
  await screen.findByText('Osserva');
  refuse();
  await screen.findByText('Non Osservare Più');
  expect(store.getState().appGeneral.showSnackbar).toBeTruthy();
});

test('the stars are those of today, whichever season is shown', async () => {
  store.dispatch(
    setAllPlayers({
      [appConfig.currentSeason]: [{ ...player, rating_classic: 4 }],
      s_21_22: [{ ...player, rating_classic: 0 }],
    }),
  );
  store.dispatch(setSeasonSelected({ season: 's_21_22' }));
  await openSheet();
  screen.getByLabelText('4 / 5');
});

test('a season without the player says so and lets one choose another', async () => {
  store.dispatch(setSeasonSelected({ season: 's_21_22' }));
  await openSheet();
  screen.getByText(translation.t('player_not_in_season_text'));
  expect(screen.queryByTestId('player-follow')).toBeNull();
  fireEvent.press(screen.getByRole('button', { name: /21\/22/ }));
  fireEvent.press(screen.getByText('24/25'));
  screen.getByTestId('player-follow');
});

test('a player of another league has no earlier season to wait for', async () => {
  store.dispatch(saveCopyOfPlayers(store.getState().player.allPlayers));
  store.dispatch(setAllPlayers({ [appConfig.currentSeason]: [player] }));
  store.dispatch(setSeasonSelected({ season: 's_21_22' }));
  await openSheet();
  screen.getByText(translation.t('player_not_in_season_text'));
  act(() => void store.dispatch(saveCopyOfPlayers(null)));
});

test.each([false, true])('the sheet gets a window of its own over an open dialog alone: %s', async (open) => {
  serve(() => [200, []]);
  render(
    <>
      <Dialog open={open} />
      <PlayerInfoDialog />
    </>,
    { wrapper: phone },
  );
  await act(async () => openPlayerSheet(player));
  screen.getByTestId('player-sheet');
  expect(screen.UNSAFE_getAllByType(Modal)).toHaveLength(open ? 2 : 1);
});
