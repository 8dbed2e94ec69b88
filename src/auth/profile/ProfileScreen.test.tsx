import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { resetQueryCaches } from '@/api/resetQueryCaches';
import { type Answer, type Call, serve } from '@/api/testing/fakeServer';
import { translation } from '@/i18n';
import { storage } from '@/platform/storage';
import {
  type AuthUser,
  expireCredentials,
  selectCurrentUser,
  setCredentials,
  setUser,
} from '@/store/slices/auth';
import { store } from '@/store/store';
import { getAuthPhase, updateAuthState } from '../authPhase';
import { ProfileScreen } from './ProfileScreen';

// Their native halves cannot load here, and no test gets that far.
jest.mock(
  'react-native-safe-area-context',
  () => require('react-native-safe-area-context/jest/mock').default,
);

const anna: AuthUser = {
  email: 'anna@brivolo.example',
  uid: '5a1d',
  role: 'user',
  image: null,
  username: 'Anna',
  creator_id: null,
  state: 'active',
};
const userNow = () => selectCurrentUser(store.getState());

/** Answers by the end of the path; what is not named is accepted. */
function open(answers: Record<string, (call: Call) => Answer>) {
  const calls = serve(
    (call) => Object.entries(answers).find(([end]) => call.path.endsWith(end))?.[1](call) ?? [200, {}],
  );
  render(
    <Provider store={store}>
      <ProfileScreen navigation={{ goBack: () => {} }} />
    </Provider>,
  );
  return (end: string) => calls.filter(({ path }) => path.endsWith(end)).map(({ body }) => JSON.parse(body));
}

beforeEach(() => {
  for (const method of ['log', 'error'] as const) jest.spyOn(console, method).mockImplementation();
  store.dispatch(setCredentials({ token: 'h.e30.s' }));
  store.dispatch(setUser({ user: anna }));
  updateAuthState('loggedIn');
});
afterEach(() => {
  resetQueryCaches(store.dispatch);
  jest.restoreAllMocks();
});

const saveButton = () => screen.getByRole('button', { name: translation.t('save_changes_text') });
const type = (name: string) => fireEvent.changeText(screen.getByLabelText('Username'), name);

test.each([
  ['   ', [200, { found: false }], "L'username non può essere vuoto"],
  [' ab ', [200, { found: false }], "L'username deve avere almeno 3 caratteri"],
  ['Bruno', [200, { found: true }], 'Username già in uso'],
  ['Bruno', [200, { errorCode: 'CLOSED', errorText: 'Gioco chiuso' }], 'Gioco chiuso'],
  ['Bruno', [404, {}], translation.t('start_failed_text')],
] as const)('the name "%s", checked with %j, cannot be saved: %s', async (name, reply, error) => {
  const sentTo = open({ '/check-username': () => [...reply] });
  type(name);
  expect(saveButton()).toBeDisabled();
  await screen.findByText(error, undefined, { timeout: 5000 });
  expect(saveButton()).toBeDisabled();
  fireEvent.press(saveButton());
  expect(sentTo('/user/update')).toEqual([]);
});

test('a name that cannot be checked without a sign-in says so, and is checked after it', async () => {
  const answers = { '/check-username': (): Answer => 404 };
  open(answers);
  act(() => void store.dispatch(expireCredentials()));
  type('Bruno');
  await screen.findByText(translation.t('sign_in_again_text'), undefined, { timeout: 5000 });
  expect(store.getState().appGeneral.signInModal).toBe(true);
  answers['/check-username'] = () => [200, { found: false }];
  act(() => void store.dispatch(setCredentials({ token: 'h.e30.s' })));
  await waitFor(() => expect(saveButton()).toBeEnabled());
});

test('a name is saved with the picture of that moment, for players of the game only if that takes it', async () => {
  let answer: Answer = 403;
  const sentTo = open({
    '/check-username': () => [200, { found: false }],
    '/update_brv_info': () => answer,
  });
  const image = 'https://brivolo.example/anna.png';
  act(() => void store.dispatch(setUser({ user: { ...anna, image, brv: true } })));
  type(' Annina ');
  await waitFor(() => expect(saveButton()).toBeEnabled());

  const refusals: [Answer, string][] = [
    [403, translation.t('action_failed_text')],
    [[200, { errorCode: 'TAKEN', errorText: 'Nome occupato' }], 'Nome occupato'],
  ];
  for (const [refusal, text] of refusals) {
    answer = refusal;
    fireEvent.press(saveButton());
    await screen.findByText(text, undefined, { timeout: 4000 });
    expect(userNow()?.username).toBe('Anna');
  }
  answer = 200;
  fireEvent.press(saveButton());
  await waitFor(() => expect(userNow()).toMatchObject({ username: 'Annina', image }));
  const sent = { user_id: '5a1d', username: 'Annina', profile_image: image };
  expect(sentTo('/user/update')).toEqual([sent, sent, sent]);
  expect(sentTo('/update_brv_info').at(-1)).toEqual({ username: 'Annina' });
});

test('a deletion is carried out only when the service agrees, and can be taken back', async () => {
  let status = 400;
  const sentTo = open({ '/request-delete': () => status });
  fireEvent.press(screen.getByText(translation.t('delete_account_title')));
  fireEvent.press(screen.getByTestId('delete-account-action-btn'));
  await screen.findByText(translation.t('action_failed_text'));
  expect(userNow()?.state).toBe('active');

  status = 200;
  fireEvent.press(screen.getByTestId('delete-account-action-btn'));
  await waitFor(() => expect(getAuthPhase()).toBe('loggedOut'));

  act(() => void store.dispatch(setUser({ user: { ...anna, state: 'deleting' } })));
  fireEvent.press(screen.getByText(translation.t('reactivate_account')));
  await screen.findByText(translation.t('delete_account_title'));
  expect(sentTo('/request-delete').at(-1)).toEqual({ delete: false });
});

test('whoever signs out is warned of what another tab has still to save, and no longer once that is done', async () => {
  store.dispatch(setCredentials({ token: `h.${btoa(JSON.stringify({ sub: 'anna' }))}.s` }));
  const ofOtherTab = JSON.stringify({ user_id: 'anna', edits: { player: [{ player_id: 'uno' }] } });
  storage.set('waiting_edits 1', ofOtherTab);
  open({});
  const ask = () => fireEvent.press(screen.getByText('LOGOUT'));
  const warning = translation.t('sign_out_edits_text');
  ask();
  fireEvent.press(screen.getByTestId('logout-dialog-action-btn'));
  await screen.findByText(warning);
  expect(getAuthPhase()).toBe('loggedIn');
  expect(store.getState().appGeneral.waitingEdits).toEqual([]);

  storage.remove('waiting_edits 1');
  fireEvent.press(screen.getByTestId('logout-dialog-x-close-btn'));
  ask();
  expect(screen.queryByText(warning)).toBeNull();
});
