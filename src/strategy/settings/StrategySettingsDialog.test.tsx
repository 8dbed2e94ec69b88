import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { resetQueryCaches } from '@/api/resetQueryCaches';
import { type Answer, serve } from '@/api/testing/fakeServer';
import { translation } from '@/i18n';
import { playerOverridable } from '@/store/records/playerOverridable';
import type { Strategy } from '@/store/records/strategies';
import { openCloneModal } from '@/store/slices/appGeneral';
import { setCredentials } from '@/store/slices/auth';
import { setStrategy } from '@/store/slices/strategy';
import { store } from '@/store/store';
import { StrategySettingsDialog } from './StrategySettingsDialog';

const complete: Strategy = {
  strategy_id: 'mine',
  strategy_name: 'Amici',
  season: 's_25_26',
  strategy_type: 'classic',
  credits: 500,
  participants: '8',
  period: 'pre',
  mod: 'mod_classic',
  custom_fasce: { 1: { name: 'Intoccabili' } },
};
const bare: Strategy = { ...complete, participants: null, period: null, mod: null, custom_fasce: null };

/** Unlike other failures it is not tried again. */
const FAILED = 504;

/** Answers the saving of roles and the deletion, one after the other; everything else is accepted. */
function open(strategy: Strategy, isOwn = true, ...answers: Answer[]) {
  const calls = serve(({ path }) => {
    if (/(override\/update|delete)$/.test(path)) return answers.shift() ?? 200;
    return path.endsWith('update') ? 200 : [200, path.endsWith('v2/strategy') ? [strategy] : []];
  });
  const onClose = jest.fn();
  store.dispatch(setStrategy(strategy));
  const dialogOf = (shown: Strategy) => (
    <Provider store={store}>
      <StrategySettingsDialog strategy={shown} isOwn={isOwn} onClose={onClose} />
    </Provider>
  );
  const dialog = render(dialogOf(strategy));
  const sent = (end: string) =>
    calls.filter(({ path }) => path.endsWith(end)).map(({ body }) => JSON.parse(body));
  const show = (changed: Strategy) => {
    store.dispatch(setStrategy(changed));
    dialog.rerender(dialogOf(changed));
  };
  return { onClose, sent, show, close: () => dialog.unmount() };
}
const type = (field: string, text: string) =>
  fireEvent.changeText(screen.getByTestId(`strategy-${field}`), text);
const press = (id: string) => fireEvent.press(screen.getByTestId(id));
const confirm = () => press('strategy-settings-dialog-action-btn');
const openStrategy = () => store.getState().strategy.strategy;

beforeEach(() => {
  for (const method of ['log', 'error'] as const) jest.spyOn(console, method).mockImplementation();
  store.dispatch(setCredentials({ token: 'h.e30.s' }));
});
afterEach(async () => {
  jest.useRealTimers();
  await act(async () => resetQueryCaches(store.dispatch));
  jest.restoreAllMocks();
});

const renamed = { strategy_id: 'mine', strategy_name: 'Bagni' };
const repriced = { strategy_id: 'mine', credits: 600, old_credits: 500 };

test.each([
  ['only what changed', complete, renamed],
  [
    'the defaults shown for missing values too',
    bare,
    { ...renamed, participants: '10', period: 'all', mod: 'no_mod' },
  ],
])('confirming saves %s', async (_, strategy, expected) => {
  const { onClose, sent } = open(strategy);
  type('name', ' Bagni ');
  type('credits', '600');
  confirm();
  await waitFor(() => expect(sent('strategy/update')).toEqual([expected, repriced]));
  await waitFor(() => expect(onClose).toHaveBeenCalledTimes(1));
  expect(openStrategy()).toMatchObject({ strategy_name: 'Bagni', credits: 600 });
});

test('what another phone has changed meanwhile is not undone', async () => {
  const { sent, show } = open(complete);
  type('name', 'Bagni');
  show({ ...complete, strategy_name: 'Bar', credits: 1000, participants: '12', custom_fasce: null });
  confirm();
  await waitFor(() => expect(sent('strategy/update')).toEqual([renamed]));
});

test('neither a missing name nor credits that are no number get through', () => {
  const { onClose } = open(complete);
  for (const wrong of ['', '0', '1.5', 'mille']) {
    type('credits', wrong);
    confirm();
    expect(screen.getByText(translation.t('whole_number_needed_text'))).toBeVisible();
  }
  type('credits', '600');
  type('name', ' ');
  confirm();
  expect(screen.getByText(translation.t('name_needed_text'))).toBeVisible();
  expect(openStrategy()).toBe(complete);
  expect(onClose).not.toHaveBeenCalled();
});

test.each([
  ['of one’s own strategy', true],
  ['of a creator’s', false],
])('closing the settings %s asks before it drops what was typed', (_, isOwn) => {
  const { onClose } = open(bare, isOwn);
  const close = () => press('strategy-settings-dialog-x-close-btn');
  type('credits', '600');
  close();
  expect(onClose).not.toHaveBeenCalled();
  fireEvent.press(screen.getByText(translation.t('keep_editing_text')));
  type('credits', '500');
  close();
  expect(onClose).toHaveBeenCalledTimes(1);
});

test('roles that could not be saved stay chosen, for another try', async () => {
  const [player] = Object.values(playerOverridable);
  if (!player) throw new Error('No player with two roles');
  const { onClose, sent } = open(complete, true, FAILED);
  press('player-roles-section');
  const roleSwitch = () => screen.getByTestId(`role-switch-${player.player_id}`);
  await waitFor(() => expect(roleSwitch().props.disabled).toBe(false));
  fireEvent(roleSwitch(), 'valueChange', true);
  expect(sent('override/update')).toEqual([]);

  confirm();
  await screen.findByText(translation.t('action_failed_text'));
  expect(onClose).not.toHaveBeenCalled();
  expect(roleSwitch().props.value).toBe(true);
  confirm();
  await waitFor(() => expect(onClose).toHaveBeenCalledTimes(1));
  const { player_id, change: role } = player;
  expect(sent('override/update')[1].overrides).toMatchObject([{ owner_id: 'mine', player_id, role }]);
});

test('a refused deletion is reported, though the dialogs are gone by then', async () => {
  const { onClose, close } = open(complete, true, FAILED);
  press('delete-strategy-row');
  press('strategy-deletion-action-btn');
  expect(onClose).toHaveBeenCalledTimes(1);
  close();
  const message = translation.t('action_failed_text');
  await waitFor(() => expect(store.getState().appGeneral.showSnackbar).toMatchObject({ message }));
});

test('credits for a creator’s strategy stay on the device', async () => {
  const { onClose, sent } = open(complete, false);
  type('credits', '450');
  confirm();
  await act(async () => {});
  expect(store.getState().persisted.creditsPreference).toEqual({ mine: 450 });
  expect(openStrategy()).toMatchObject({ credits: 450 });
  expect(onClose).toHaveBeenCalled();
  expect(sent('strategy/update')).toEqual([]);
});

test.each(['strategy-name-row', 'tier-names-section', 'delete-strategy-row'])(
  'for anything else a creator’s strategy has to be copied: %s',
  async (control) => {
    jest.useFakeTimers();
    store.dispatch(openCloneModal(false));
    const { onClose } = open(complete, false);
    press(control);
    expect(onClose).toHaveBeenCalled();
    expect(store.getState().appGeneral.cloneModal).toBe(false);
    screen.unmount();
    await act(() => jest.advanceTimersByTimeAsync(0));
    expect(store.getState().appGeneral.cloneModal).toBe('mine');
  },
);
