import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { resetQueryCaches } from '@/api/resetQueryCaches';
import { type Answer, serve } from '@/api/testing/fakeServer';
import { playerOverridable } from '@/store/records/playerOverridable';
import type { PlayerOverride } from '@/store/records/strategies';
import { setCredentials } from '@/store/slices/auth';
import { store } from '@/store/store';
import { PlayerOverrideList } from './PlayerOverrideList';

const [first, second, third] = Object.values(playerOverridable);
if (!first || !second || !third) throw new Error('Too few players with two roles');

const roleSwitch = ({ player_id }: typeof first) => screen.getByTestId(`role-switch-${player_id}`);
const isOn = (player: typeof first) => roleSwitch(player).props.value;

function open() {
  render(
    <Provider store={store}>
      <PlayerOverrideList ownerId="mine" onClose={() => {}} />
    </Provider>,
  );
}

beforeEach(() => {
  for (const method of ['log', 'error'] as const) jest.spyOn(console, method).mockImplementation();
  store.dispatch(setCredentials({ token: 'h.e30.s' }));
});
afterEach(async () => {
  await act(async () => resetQueryCaches(store.dispatch));
  jest.restoreAllMocks();
});

test('switches wait for the stored choices, and quick ones lose none of them', async () => {
  const override = { override_id: 'o', owner_id: 'mine', player_id: first.player_id, role: first.change };
  let stored: PlayerOverride[] = [override];
  let letLoad = () => {};
  const loading = new Promise<void>((resolve) => (letLoad = resolve));
  serve(async ({ path, body }): Promise<Answer> => {
    await loading;
    if (!path.endsWith('override/update')) return [200, stored];
    stored = JSON.parse(body).overrides;
    return 200;
  });
  open();
  expect(roleSwitch(first).props.disabled).toBe(true);
  letLoad();
  await waitFor(() => expect(isOn(first)).toBe(true));

  fireEvent(roleSwitch(second), 'valueChange', true);
  fireEvent(roleSwitch(third), 'valueChange', true);
  fireEvent(roleSwitch(first), 'valueChange', false);
  expect([first, second, third].map(isOn)).toEqual([false, true, true]);
  const expected = [
    [second.player_id, second.change],
    [third.player_id, third.change],
    [first.player_id, first.role],
  ];
  await waitFor(() => expect(stored.map(({ player_id, role }) => [player_id, role])).toEqual(expected));
  expect(stored[2]?.override_id).toBe('o');
});

test('a refused switch goes back', async () => {
  serve(({ path }) => (path.endsWith('override/update') ? 400 : [200, []]));
  open();
  await waitFor(() => expect(roleSwitch(first).props.disabled).toBe(false));
  fireEvent(roleSwitch(first), 'valueChange', true);
  expect(isOn(first)).toBe(true);
  await waitFor(() => expect(isOn(first)).toBe(false));
  expect(store.getState().appGeneral.showSnackbar).toMatchObject({ message: 'change_refused_text' });
});
