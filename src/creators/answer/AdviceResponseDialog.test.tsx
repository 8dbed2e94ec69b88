/*
 * Drives the dialog in which a creator answers a request for advice, with the real store and a
 * fake server that keeps its answers in memory. Tests steer the server by assigning `answers`,
 * `reply` or `squad`, open the dialog through `openDesk`, and press players and buttons through
 * the small helpers. They check what was sent, what is left of a draft, and when and with what
 * `onClose` is called.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { resetQueryCaches } from '@/api/resetQueryCaches';
import { type Answer, serve } from '@/api/testing/fakeServer';
import { phone } from '@/components/testing/phone';
import appConfig from '@/config';
import { translation } from '@/i18n';
import { samplePlayers } from '@/players/list/samplePlayers';
import type { AdviceResponse } from '@/store/records/creators';
import type { AuthUser } from '@/store/slices/auth';
import { updateAllPlayers } from '@/store/slices/player';
import { store } from '@/store/store';
import type { AdviceEntry } from '../rules/adviceRecords';
import { sampleRequest, sampleResponse } from '../rules/sampleAdvice';
import { AdviceResponseDialog } from './AdviceResponseDialog';

const ids = samplePlayers.map(({ player_id }) => player_id);
const [first = '', second = '', third = ''] = ids;
/**
 * Asks for two picks among all the sample players. `more` replaces whole fields, so an
 * `advice_data` given there has to bring its own `players`.
 */
const ballot = (name: string, more: Partial<AdviceEntry> = {}): AdviceEntry =>
  sampleRequest(name, { advice_data: { players: ids, toSelect: 2 }, ...more });

/** What the service has, and how it replies to the next answers. */
let answers: AdviceResponse[];
/**
 * May return a promise, which lets a test hold a reply back or make the request fail.
 */
let reply: (answer: AdviceResponse) => Answer | Promise<Answer>;
/**
 * Not reset in `beforeEach`: a test that has the squad requested assigns it first.
 */
let squad: Answer;
const sent = jest.fn<void, [path: string, answer: AdviceResponse]>();
/** What the analytics hear of. */
let events: string[];

/**
 * Replaces an answer with the same id and adds one with a new id, so sending the same answer twice
 * leaves a single entry.
 */
function keep(answer: AdviceResponse): Answer {
  answers = [...answers.filter(({ id }) => id !== answer.id), answer];
  return [200, answer];
}

beforeEach(() => {
  for (const method of ['log', 'error'] as const) jest.spyOn(console, method).mockImplementation();
  answers = [];
  events = [];
  reply = keep;
  sent.mockClear();
  serve(({ path, body }) => {
    if (path.endsWith('advice-responses/mine')) return [200, answers];
    if (path.endsWith('season/team/players')) return squad;
    if (path.endsWith('production/message')) events.push(JSON.parse(body).event);
    if (!path.includes('advice-response/')) return 200;
    const answer = JSON.parse(body);
    // Records only the last part of the path, 'create' or 'update', beside the answer.
    sent(path.replace(/.*\//, ''), answer);
    return reply(answer);
  });
  const season = appConfig.currentSeason;
  store.dispatch(updateAllPlayers({ season, players: { [season]: [...samplePlayers] } }));
});

afterEach(() => act(async () => resetQueryCaches(store.dispatch)));

/** The window as the page of a creator holds it; without a request it is closed. */
function openDesk(start: AdviceEntry, updatable = true) {
  const onClose = jest.fn();
  // Builds the element anew for each request, so that `show` rerenders the dialog already mounted
  // instead of opening a second one.
  const desk = (adviceRequest?: AdviceEntry) => (
    <AdviceResponseDialog
      {...{ adviceRequest, onClose, updatable }}
      day={24}
      user={{ username: 'Anna' } as AuthUser}
      user_id="anna"
      isCreator="anna"
      probabili={{}}
    />
  );
  const { rerender } = render(desk(start), { wrapper: phone });
  return { onClose, show: (request?: AdviceEntry) => rerender(desk(request)) };
}

const press = (...players: string[]) => {
  for (const player of players) fireEvent.press(screen.getByTestId(`advice-player-${player}`));
};
const comment = () => screen.getByTestId('advice-comment');
const confirm = () => fireEvent.press(screen.getByTestId('advice-action-btn'));
/**
 * Follows the order of `ids`, not that of the presses, and relies on the sample players' names
 * being the same as their ids.
 */
const picked = () => ids.filter((name) => screen.queryByRole('checkbox', { name, checked: true }));

test('a ballot takes the picks that were asked for, and no more', async () => {
  const { onClose } = openDesk(ballot('1'));
  press(first);
  confirm();
  expect(sent).not.toHaveBeenCalled();
  // `first` is picked already. `second` makes two, `third` is ignored because the ballot is full,
  // `first` is taken back, and `third` now fits, which leaves `second` and `third`.
  press(second, third, first, third);
  expect(picked()).toEqual([second, third]);

  confirm();
  await waitFor(() => expect(onClose).toHaveBeenCalledWith(true, undefined, undefined, '1'));
  expect(sent.mock.calls).toMatchObject([
    ['create', { advice_id: '1', response_user_id: 'anna', response_data: { players: [second, third] } }],
  ]);
});

test('after a refusal all is there still, and the next try is the same answer', async () => {
  reply = () => 400;
  const { onClose } = openDesk(ballot('1'));
  press(first, second);
  fireEvent.changeText(comment(), 'Il secondo');
  confirm();
  await screen.findByRole('alert');
  expect(comment()).toHaveDisplayValue('Il secondo');

  reply = keep;
  confirm();
  await waitFor(() => expect(onClose).toHaveBeenCalledTimes(1));
  // Both tries carry one id, so a server that had stored the first would not end up with two
  // answers.
  expect(new Set(sent.mock.calls.map(([, { id }]) => id)).size).toBe(1);
  expect(answers).toMatchObject([{ comment: 'Il secondo', response_data: { players: [first, second] } }]);
});

test.each<[string, Answer, string]>([
  ['arrives', [200, {}], ''],
  ['is refused', 400, 'A'],
])('an answer that %s when another question is open leaves that one alone', async (_, outcome, left) => {
  // The promise's executor runs at once and puts the resolver into `end`, so the reply hangs until
  // the test calls it.
  let end = (_answer: Answer) => {};
  const isOver = new Promise<Answer>((resolve) => (end = resolve));
  reply = () => isOver;
  const { onClose, show } = openDesk(ballot('1'));
  press(first, second);
  fireEvent.changeText(comment(), 'A');
  confirm();
  await waitFor(() => expect(sent).toHaveBeenCalled());
  fireEvent.press(screen.getByTestId('advice-x-close-btn'));
  // Closing while the answer is under way asks nothing and passes no arguments, unlike the call
  // after an answer has arrived.
  expect(onClose.mock.calls).toEqual([[]]);
  show();
  show(ballot('2'));
  fireEvent.changeText(comment(), 'B');
  screen.getByTestId('advice-action-btn');

  end(outcome);
  const snackbar = () => store.getState().appGeneral.showSnackbar;
  // Waits for the trace each outcome leaves, a snackbar after a refusal or an analytics event
  // after an arrival, since the open question must show none.
  await waitFor(() => expect(left ? snackbar() : events[0]).toBeTruthy());
  if (left) expect(snackbar()).toMatchObject({ message: translation.t('advice_not_sent_text') });
  expect(onClose).toHaveBeenCalledTimes(1);
  expect(comment()).toHaveDisplayValue('B');

  show();
  show(ballot('1'));
  // Back at the first question, the comment 'A' is there again after a refusal and gone after an
  // arrival.
  expect(comment()).toHaveDisplayValue(left);

  show();
  const response = sampleResponse('1', 'bruno', { response_data: { players: [third] } });
  show(ballot('1', { response }));
  // A recorded answer goes before the draft: even after the refusal, where `first` and `second`
  // had been picked, only `third` shows.
  expect(picked()).toEqual([third]);

  // The page was left meanwhile.
  screen.unmount();
  // A fresh mount still finds the refused draft, so it must live outside the component.
  openDesk(ballot('1'));
  expect(comment()).toHaveDisplayValue(left);
  fireEvent.press(screen.getByTestId('advice-x-close-btn'));
  // The tests below open request '1' as well, so the draft is declined here.
  if (left) fireEvent.press(screen.getByText(translation.t('dont_save_text')));
});

test('an answer whose reply is lost has arrived', async () => {
  reply = async (answer) => {
    // The answer is stored before the request fails, so the server's list already holds it and the
    // dialog has to close as after a success.
    keep(answer);
    throw new TypeError('offline');
  };
  const { onClose } = openDesk(ballot('1'));
  press(first, second);
  confirm();
  await waitFor(() => expect(onClose).toHaveBeenCalledTimes(1));
});

test.each([
  ['who has answered on another phone', 409, [sampleResponse('1', 'anna')], 'advice_answered_already_text'],
  ['whose asker has withdrawn the question', 404, [], 'advice_withdrawn_text'],
] as const)('a creator %s is told so', async (_, status, known, text) => {
  // In the 409 case the server has anna's answer while the request passed in has no `response`, so
  // the dialog opens as if unanswered.
  answers = [...known];
  reply = () => status;
  openDesk(ballot('1'));
  press(first, second);
  confirm();
  await screen.findByText(translation.t(text, { list: translation.t('answered_label') }));
});

test('a changed answer keeps its id and its file, and is no new one', async () => {
  const response = sampleResponse('1', 'anna', { file_src: 'file', response_data: { exchange: true } });
  // In a trade `players` holds two lists, and the answer is a yes or no in `exchange`.
  const advice_data: AdviceEntry['advice_data'] = { players: [[first], [second]] };
  const { onClose } = openDesk(ballot('1', { advice_type: 'scambio', advice_data, response }));
  fireEvent.press(screen.getByText('No'));
  // 'No' sends at once, without the confirm button. The first argument is false for a changed
  // answer, where a new one gives true.
  await waitFor(() => expect(onClose).toHaveBeenCalledWith(false, undefined, undefined, '1'));
  expect(sent.mock.calls).toMatchObject([
    ['update', { id: response.id, file_src: 'file', response_data: { exchange: false } }],
  ]);
  expect(events).toEqual([]);
});

test('whoever has asked reads the answer, and changes nothing', () => {
  const response = sampleResponse('1', 'anna', { comment: 'Lui', response_data: { players: [third] } });
  openDesk(ballot('1', { response }), false);
  // Must have no effect while `updatable` is false; the picks come from the recorded answer.
  press(first);
  expect(picked()).toEqual([third]);
  screen.getByText(/Lui/);
  expect(screen.queryByTestId('advice-comment')).toBeNull();
  expect(screen.queryByTestId('advice-action-btn')).toBeNull();
});

test('players who have left the season keep nobody from answering', async () => {
  const { onClose } = openDesk(
    ballot('1', {
      advice_data: { players: [first, 'gone', 'left'], toSelect: 2 },
      response: sampleResponse('1', 'anna', { response_data: { players: ['gone'] } }),
    }),
  );
  // Two picks are asked for, but only `first` is still among the season's players, so one is
  // enough. The earlier pick 'gone' must not be sent along.
  press(first);
  confirm();
  await waitFor(() => expect(onClose).toHaveBeenCalledTimes(1));
  expect(answers[0]?.response_data).toEqual({ players: [first] });
});

test('a lineup has as many players as there are, up to eleven', async () => {
  const { onClose } = openDesk(ballot('1', { advice_type: 'formazione', advice_data: { players: ids } }));
  const pick = (player: string) => fireEvent.press(screen.getByTestId(`row-${player}`));
  // Picks all six and then takes `first` back, which leaves 5 of 6, too few to send. Picking him
  // again puts him at the end, hence the order expected below.
  for (const player of [...ids, first]) pick(player);
  confirm();
  expect(sent).not.toHaveBeenCalled();
  screen.getByText(/ 5\/6$/);
  pick(first);
  confirm();
  await waitFor(() => expect(onClose).toHaveBeenCalledTimes(1));
  expect(answers[0]?.response_data).toEqual({ players: [...ids.slice(1), first] });
});

test('the asker’s squad is asked for when it is wanted, and again after a failure', async () => {
  squad = 400;
  openDesk(ballot('1', { advice_data: { players: [first], toSelect: 1, season_team_id: 'team' } }));
  fireEvent.press(screen.getByTestId('advice-team'));
  const retry = await screen.findByTestId('load-retry');
  // Assigned before the retry is pressed, because the server reads it when the request comes in.
  squad = [200, [second]];
  fireEvent.press(retry);
  await screen.findByTestId(`row-${second}`);
});
