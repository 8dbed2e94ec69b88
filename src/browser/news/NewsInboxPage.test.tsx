/*
 * Drives the whole inbox page against the real store and a fake server, and checks what is on
 * screen and which requests were sent. Each test starts from the replies set in `beforeEach` and
 * may change them on the way. The store is shared by all the tests, so `afterEach` has to empty
 * the query caches and the personal slices.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { Provider } from 'react-redux';
import { resetQueryCaches } from '@/api/resetQueryCaches';
import { type Answer, serve } from '@/api/testing/fakeServer';
import appConfig from '@/config';
import { translation } from '@/i18n';
import type { NewsArticle } from '@/store/records/news';
import { setUser } from '@/store/slices/auth';
import { updateAllPlayers } from '@/store/slices/player';
import { clearPersonalSlices, store } from '@/store/store';
import { NewsInboxPage } from './NewsInboxPage';
import { useGetNewsArticles } from './useGetNewsArticles';

// The recycling list draws nothing without a screen to measure.
jest.mock('@shopify/flash-list', () => ({ FlashList: require('react-native').FlatList }));
// The factory requires the mock itself, because Jest lifts `jest.mock` above the imports and
// nothing imported may be used in it.
jest.mock(
  'react-native-safe-area-context',
  () => require('react-native-safe-area-context/jest/mock').default,
);

/**
 * The id runs through title and text, so a test can tell a card's header ("Titolo uno") from its
 * unfolded body ("Testo uno").
 */
const article = (id: string): NewsArticle => ({
  ...{ id, type: 'news', title: `Titolo ${id}`, body: `Testo ${id}` },
  created_at: new Date().toISOString(),
});

const season = appConfig.currentSeason;
const reader = { uid: 'reader', email: '', role: '', image: '', username: '', creator_id: null };
const page = { navigation: { goBack: jest.fn() }, route: { params: { from: 'Home' } } };

/**
 * Runs the news query beside the page, so that the page finds its articles as it would inside the
 * app.
 */
function Inbox() {
  useGetNewsArticles();
  return <NewsInboxPage {...(page as unknown as ComponentProps<typeof NewsInboxPage>)} />;
}

/** The services' replies by the end of their path; every other list is empty. */
let replies: Record<string, Answer>;
/**
 * Filled as requests come in, so a test can look at it again while it waits.
 */
let calls: ReturnType<typeof serve>;

/**
 * The ids in the order they were sent, with repeats kept: an article marked twice would appear
 * twice and fail the comparison.
 */
const readMarksSent = () =>
  calls.filter(({ path }) => path.endsWith('/set-read')).map(({ body }) => JSON.parse(body).news_id);
const tap = (text: string) => fireEvent.press(screen.getByText(text));
const open = () =>
  render(<Inbox />, { wrapper: ({ children }) => <Provider store={store}>{children}</Provider> });

beforeEach(() => {
  store.dispatch(setUser({ user: reader }));
  // An empty list still counts as loaded players, unlike a missing one.
  store.dispatch(updateAllPlayers({ season, players: { [season]: [] } }));
  replies = {
    '/get-filtered': [200, [article('uno'), article('due')]],
    '/get-archived': [200, [article('vecchio')]],
  };
  // Looks into `replies` at each request, so a test can change an answer midway without serving
  // anew. A bare status such as 502 is passed on as it is; the empty list is for paths without an
  // entry.
  calls = serve(({ path }) => Object.entries(replies).find(([end]) => path.endsWith(end))?.[1] ?? [200, []]);
});
afterEach(async () => {
  // Clearing the store can update components that are still mounted, which React expects to happen
  // inside `act`.
  await act(async () => {
    resetQueryCaches(store.dispatch);
    store.dispatch(clearPersonalSlices());
  });
  jest.restoreAllMocks();
});

test('an unfolded article is marked as read once, also when the inbox closes before', async () => {
  const inbox = open();
  await screen.findByText('Titolo uno');
  tap('Titolo uno');
  screen.getByText('Testo uno');
  await waitFor(() => expect(readMarksSent()).toEqual(['uno']));
  // Folds the card again. The next tap unfolds it a second time, which must not send another mark:
  // the final list has "uno" once.
  tap('Titolo uno');
  expect(screen.queryByText('Testo uno')).toBeNull();
  tap('Titolo uno');
  tap('Titolo due');
  // Unmounts right after the tap, without waiting for the mark of "due", which has to go out all
  // the same.
  inbox.unmount();
  await waitFor(() => expect(readMarksSent()).toEqual(['uno', 'due']));
});

test('chips and list agree, and every visit starts with what is new', async () => {
  const inbox = open();
  fireEvent.press(await screen.findByTestId('inbox-archived'));
  await screen.findByText('Titolo vecchio');
  expect(screen.queryByText('Titolo uno')).toBeNull();
  expect(screen.getByTestId('inbox-archived')).toBeSelected();
  inbox.unmount();

  // The store outlives the first visit, so this passes only because the page resets the archive
  // choice when it unmounts.
  open();
  await screen.findByText('Titolo uno');
  expect(screen.getByTestId('inbox-new')).toBeSelected();
});

test.each([
  ['/get-filtered', 'inbox-new', 'Titolo uno'],
  ['/get-archived', 'inbox-archived', 'Titolo vecchio'],
])('when %s fails, one can ask again', async (path, chip, title) => {
  const reply = replies[path] as Answer;
  // Set before the page opens, so that the first request fails. The good reply is put back before
  // the retry is pressed, and the title can then come from the new request alone.
  replies[path] = 502;
  open();
  // For the new news this presses a chip that is already selected, which changes nothing and lets
  // both cases share their steps.
  fireEvent.press(await screen.findByTestId(chip));
  await screen.findByText(translation.t('start_failed_text'));
  replies[path] = reply;
  fireEvent.press(screen.getByTestId('load-retry'));
  await screen.findByText(title);
});
