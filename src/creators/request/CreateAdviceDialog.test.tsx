/*
 * Drives the dialog for asking creators, from the choice of a topic to the reply, against the
 * store and a fake server. A test sets `replies` for the paths it cares about, opens the dialog
 * with `ask`, acts through test ids and reads what was posted with `sent`. Store, query caches and
 * the unsent question outlive a test, so the hooks set them up and clear them. Much of it guards
 * one promise: a question is neither lost nor doubled when sending fails, is repeated or is
 * answered late.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { readAgain } from '@/api/cachedReply';
import { generalApi } from '@/api/main/generalApi';
import { resetQueryCaches } from '@/api/resetQueryCaches';
import { type Answer, serve } from '@/api/testing/fakeServer';
import { phone } from '@/components/testing/phone';
import appConfig from '@/config';
import { translation } from '@/i18n';
import { navigationRef } from '@/navigation';
import { samplePlayers } from '@/players/list/samplePlayers';
import type { AdviceRequest } from '@/store/records/creators';
import { closeDialogs, showCreateAdviceDialog } from '@/store/slices/appGeneral';
import { setUser } from '@/store/slices/auth';
import { setSeason } from '@/store/slices/persisted';
import { setAllPlayers } from '@/store/slices/player';
import { setSeasonTeams, setSelectedSeasonTeam } from '@/store/slices/season';
import { clearPersonalSlices, store } from '@/store/store';
import { sampleExpert } from '../rules/sampleAdvice';
import { CreateAdviceDialog } from './CreateAdviceDialog';
import { keepUnsent } from './unsentQuestion';

/**
 * Has a username, without which the dialog asks for one before it sends.
 */
const asker = { uid: 'me', email: '', role: 'user', image: null, username: 'Gino', creator_id: null };

const [player] = samplePlayers;
/** Three defenders of each league's team; their ids are their names. */
const defenders = ['Amici 1', 'Amici 2', 'Amici 3', 'Cugini 1', 'Cugini 2', 'Cugini 3'].map((name) => ({
  ...(player as NonNullable<typeof player>),
  player_id: name,
  name,
}));

/**
 * Makes a league the current one: its season, its only team and the selection share one id.
 * 'Amici' is classic and 'Cugini' mantra, so going from one to the other changes the rules as well
 * as the players.
 */
function selectLeague(name: 'Amici' | 'Cugini') {
  const season_team_players = defenders
    .filter(({ player_id }) => player_id.startsWith(name))
    .map(({ player_id }) => ({ season_team_id: name, player_id, price: 1 }));
  store.dispatch(setSeason({ season_id: name, name, season_type: name === 'Amici' ? 'classic' : 'mantra' }));
  store.dispatch(setSeasonTeams([{ season_team_id: name, name, season_team_players }]));
  store.dispatch(setSelectedSeasonTeam(name));
}

/**
 * A public question has no creator; the other types are addressed to 'anna'.
 */
const ask = (request_type: AdviceRequest['request_type'] = 'public') =>
  act(() => {
    const creator = request_type === 'public' ? null : sampleExpert('anna');
    store.dispatch(showCreateAdviceDialog({ day: 24, user_id: 'me', creator, request_type }));
  });
const press = (testID: string) => fireEvent.press(screen.getByTestId(testID));
const confirm = () => press('create-advice-action-btn');
/**
 * Closes the dialog and declines to keep the question. The button is found by its Italian text, so
 * the language has to be set first.
 */
const drop = () => {
  press('create-advice-x-close-btn');
  fireEvent.press(screen.getByText('Non salvare'));
};
const write = (text: string) => fireEvent.changeText(screen.getByTestId('advice-comment'), text);
/**
 * Undefined while the field is not on screen, as at the choice of the topic. The tests read that
 * as nothing having been kept.
 */
const message = () => screen.queryByTestId('advice-comment')?.props.value;
const isOpen = () => screen.queryByTestId('create-advice-x-close-btn') !== null;

/** Replies by the end of their path; every other list is empty. */
let replies: Record<string, () => Answer | Promise<Answer>>;
let calls: ReturnType<typeof serve>;
/**
 * In the order of posting, with the failed tries among them.
 */
const sent = (): AdviceRequest[] =>
  calls.filter(({ path }) => path.endsWith('/advice-request/create')).map(({ body }) => JSON.parse(body));

beforeAll(() => translation.changeLanguage('it'));
beforeEach(() => {
  replies = {};
  // Looks `replies` up at each call, so a test can change an answer while the dialog is open. The
  // first key that ends the path wins.
  calls = serve(
    ({ path }) => Object.entries(replies).find(([end]) => path.endsWith(end))?.[1]() ?? [200, []],
  );
  store.dispatch(setUser({ user: asker }));
  store.dispatch(setAllPlayers({ [appConfig.currentSeason]: defenders }));
  selectLeague('Amici');
  render(<CreateAdviceDialog />, { wrapper: phone });
});
afterEach(async () => {
  await act(async () => {
    store.dispatch(closeDialogs());
    resetQueryCaches(store.dispatch);
    store.dispatch(clearPersonalSlices());
  });
  // Otherwise the next test could open with this one's question.
  keepUnsent(undefined);
  jest.restoreAllMocks();
});

// The ballot is filled in for one league and sent from another. Only the comment outlives the
// change.
test('a question takes its players and its rules from the league that is selected when it is sent', async () => {
  ask('premium');
  press('advice-type-ballottaggio');
  press('row-Amici 3');
  press('advice-to-select-2');
  press('advice-rule-modDifesa');
  write('Chi gioca?');
  // With no season the first confirm must send nothing, which the single question expected at the
  // end proves.
  act(() => store.dispatch(setSeason(null)));
  confirm();
  act(() => selectLeague('Cugini'));
  press('advice-rule-imbattibilita');
  confirm();
  await waitFor(() => expect(isOpen()).toBe(false));
  // No row of 'Cugini' was pressed, so its first two players are the ballot's own start. The
  // choices made in 'Amici' are gone: toSelect is 1 again, not 2, and modDifesa is false.
  expect(sent()).toEqual([
    expect.objectContaining({
      ...{ advice_type: 'ballottaggio', request_type: 'premium', creator_id: 'anna', comment: 'Chi gioca?' },
      ...{ day: 24, user_id: 'me', request_user_id: 'me', mine: true, season: appConfig.season },
      created_at: expect.stringMatching(/^\d{4}-\d\d-\d\dT\d\d:\d\d:\d\d[+-]\d\d:\d\d$/),
      app_user: { username: 'Gino', profile_image: null },
      advice_data: {
        ...{ players: ['Cugini 1', 'Cugini 2'], toSelect: 1, season_team_id: 'Cugini', isMantra: true },
        ...{ imbattibilita: true, modDifesa: false },
      },
    }),
  ]);
});

// Three tries: one fails with 500, one arrives but its reply is lost, and one follows with a
// changed text.
test('what was not sent stays, and however often it is tried the creators get one question, the latest', async () => {
  let arrived: AdviceRequest[] = [];
  let isOffline = false;
  // The create reply below stores the question before it calls this, so when offline the server
  // has it although the dialog sees a failure.
  const reply = async (answer: Answer) => (isOffline ? Promise.reject(new Error('offline')) : answer);
  replies['/advice-requests'] = () => reply([200, arrived]);
  replies['/advice-request/delete'] = () => {
    arrived = [];
    return 200;
  };
  ask();
  press('advice-type-ballottaggio');
  write('Chi gioca?');
  replies['/advice-request/create'] = () => 500;
  confirm();
  await screen.findByText(translation.t('action_failed_text'));
  expect(message()).toBe('Chi gioca?');

  replies['/advice-request/create'] = () => {
    const [question] = sent().slice(-1);
    // A second question with a stored id is refused, so a plain repeat cannot add another.
    if (arrived.some(({ id }) => id === question?.id)) return 409;
    arrived.push(...sent().slice(-1));
    return reply(200);
  };
  isOffline = true;
  confirm();
  await waitFor(() => expect(arrived).toHaveLength(1));
  // Whether it has arrived is asked more than once.
  await screen.findByText(translation.t('action_failed_text'), {}, { timeout: 10_000 });
  isOffline = false;
  write('Chi gioca domenica?');
  confirm();
  await waitFor(() => expect(isOpen()).toBe(false));
  // One entry with the new text: the question that had arrived was replaced, not joined by a
  // second.
  expect(arrived).toMatchObject([{ comment: 'Chi gioca domenica?' }]);
});

test('a question belongs to the match day on which it is sent, also after a try on the one before', async () => {
  const matches = [{ home_team: 'Roma', away_team: 'Lazio' }];
  // Day 0 comes without matches, which is how the server says that there is no day to ask about.
  const begin = (day: number) => {
    replies['/next-matches'] = () => [200, { day, nextMatches: day ? matches : [] }];
  };
  let arrived: AdviceRequest[] = [];
  // The list fails too, so the dialog cannot find out whether its question arrived.
  replies['/advice-requests'] = () => 500;
  replies['/advice-request/create'] = () => {
    const [question] = sent().slice(-1);
    // Holds one question at a time: that of day 25 gets in only after that of day 24 has been
    // deleted.
    if (!question || arrived.length > 0) return 409;
    arrived = [question];
    // Day 24 is stored and still answered with 500.
    return question.day === 24 ? 500 : 200;
  };
  begin(24);
  ask();
  press('advice-type-ballottaggio');
  confirm();
  await screen.findByText(translation.t('action_failed_text'), {}, { timeout: 10_000 });
  expect(arrived).toMatchObject([{ day: 24 }]);

  begin(25);
  const isOf = (day: number) => (question: AdviceRequest) => question.day === day;
  // Replies for the day named in the latest request, so the stored question shows up only when day
  // 24 is asked for.
  replies['/advice-requests'] = () => {
    const { day } = JSON.parse(
      calls.filter(({ path }) => path.endsWith('/advice-requests')).at(-1)?.body ?? '',
    );
    return [200, arrived.filter(isOf(day))];
  };
  replies['/advice-request/delete'] = () => {
    arrived = [];
    return 200;
  };
  confirm();
  await waitFor(() => expect(isOpen()).toBe(false));
  expect(arrived).toMatchObject([{ day: 25 }]);

  // Here the dialog has to say that no question can be asked.
  begin(0);
  ask();
  press('advice-type-ballottaggio');
  confirm();
  await screen.findByText(translation.t('no_match_day_to_ask_text'));
});

test('whoever has asked everybody on another phone is told so', async () => {
  ask();
  press('advice-type-ballottaggio');
  replies['/advice-request/create'] = () => 409;
  // The id is not that of the question just posted, so the 409 stems from an earlier public one
  // and not from this one arriving twice.
  replies['/advice-requests'] = () => [
    200,
    [{ id: 'other', advice_id: 'other', advice_data: {}, request_type: 'public' }],
  ];
  confirm();
  await screen.findByText(translation.t('public_advice_sent_text'));
});

test.each<[string, Answer]>([
  ['sent', 200],
  ['refused', 409],
])('a question that is %s late leaves the next one alone', async (_outcome, answer) => {
  // Replaced by the promise's resolve, so the test decides when the first question is answered.
  let reply = (_: Answer) => {};
  const late = new Promise<Answer>((resolve) => {
    reply = resolve;
  });
  replies['/advice-request/create'] = () => late;
  ask();
  press('advice-type-ballottaggio');
  press('row-Amici 3');
  write('Chi gioca?');
  confirm();
  // The dialog may be closed only once the question is on its way; before that there would be no
  // late reply to test.
  await waitFor(() => expect(sent()).toHaveLength(1));
  press('create-advice-x-close-btn');
  ask('live');
  press('advice-type-scambio');
  write('Lo scambio?');
  await act(async () => reply(answer));
  if (answer !== 200) {
    // The dialog already shows another question, so the refusal is told in a snackbar.
    const message = translation.t('question_not_sent_text');
    await waitFor(() => expect(store.getState().appGeneral.showSnackbar).toMatchObject({ message }));
  }
  // The late reply must neither close the dialog nor touch the second text.
  expect(message()).toBe('Lo scambio?');
  screen.getByTestId('create-advice-action-btn');
  drop();

  // The app mounts the dialog for each question. Only what was refused is there again, until it is sent.
  screen.unmount();
  render(<CreateAdviceDialog />, { wrapper: phone });
  ask();
  // The refused question opens straight at its message, with no topic to choose again; after a 200
  // the dialog starts afresh.
  expect(message()).toBe(answer === 200 ? undefined : 'Chi gioca?');
  if (answer !== 200) {
    replies['/advice-request/create'] = () => 200;
    confirm();
    await waitFor(() => expect(isOpen()).toBe(false));
    const [first, second] = sent();
    // The restored question goes out with the same id and ballot, so it repeats the first and is
    // not a new one.
    expect(second).toMatchObject({ id: first?.id, advice_data: first?.advice_data });
    ask();
    expect(message()).toBeUndefined();
  }
});

test('whoever goes to create a league finds his message there again', async () => {
  // Stubbed, so that leaving for the league's page only closes the dialog here.
  jest.spyOn(navigationRef, 'navigate').mockImplementation();
  act(() => void store.dispatch(setSeason(null)));
  ask();
  press('advice-type-ballottaggio');
  write('Chi gioca?');
  const createLeague = await screen.findByTestId('advice-create-league');
  // What is read again in vain changes nothing.
  replies['/seasons'] = () => 502;
  // The read is meant to fail and its error is swallowed; the button must still work afterwards.
  await act(async () => {
    await readAgain(generalApi.endpoints.getSeasons, undefined).catch(() => undefined);
  });
  fireEvent.press(createLeague);
  expect(isOpen()).toBe(false);
  act(() => selectLeague('Amici'));
  ask();
  expect(message()).toBe('Chi gioca?');
  screen.getByTestId('row-Amici 3');
  // Leaving to create a league keeps the question, while declining to save it forgets it.
  drop();
  ask();
  expect(message()).toBeUndefined();
});

test('whoever has no username chooses one first, and finds the question as it was', async () => {
  act(() => void store.dispatch(setUser({ user: { ...asker, username: null } })));
  // The reply that lets a new name be saved.
  replies['/check-username'] = () => [200, { found: false }];
  ask();
  press('advice-type-ballottaggio');
  write('Chi gioca?');
  confirm();
  const name = screen.getByPlaceholderText(translation.t('enter_username'));
  const save = () => screen.getByTestId('create-advice-username-action-btn');
  // Spaces alone count as empty, and those around a name are cut: ' Pina ' is sent as 'Pina'.
  fireEvent.changeText(name, '    ');
  await screen.findByText(/vuoto/);
  expect(save()).toBeDisabled();
  fireEvent.changeText(name, ' Pina ');
  await waitFor(() => expect(save()).toBeEnabled());
  fireEvent.press(save());
  await waitFor(() => expect(screen.queryByTestId('create-advice-username-action-btn')).toBeNull());
  // Saving the name does not send the question by itself; that takes a second confirm.
  expect(sent()).toEqual([]);
  confirm();
  await waitFor(() => expect(isOpen()).toBe(false));
  expect(sent()).toMatchObject([{ comment: 'Chi gioca?', app_user: { username: 'Pina' } }]);
});
