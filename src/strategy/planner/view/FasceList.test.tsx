/*
 * Renders the role's table against a fake server that first fails and then answers with no
 * entries, and checks that the retry button leads from the failure to the empty list.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { resetQueryCaches } from '@/api/resetQueryCaches';
import { serve } from '@/api/testing/fakeServer';
import appConfig from '@/config';
import { samplePlayers } from '@/players/list/samplePlayers';
import type { Strategy } from '@/store/records/strategies';
import { setCredentials } from '@/store/slices/auth';
import { store } from '@/store/store';
import { FasceList } from './FasceList';

const strategy: Strategy = {
  strategy_id: 'first',
  strategy_name: 'Prima',
  season: appConfig.nextSeason,
  strategy_type: 'classic',
  credits: 500,
};

/**
 * Runs a minute of fake time inside `act`, so that pending timers and the renders they cause are
 * done before the next check.
 */
const settle = () => act(() => jest.advanceTimersByTimeAsync(60_000));

beforeEach(() => {
  jest.useFakeTimers();
  store.dispatch(setCredentials({ token: 'h.e30.s' }));
});
// The store is shared, so cached answers are cleared before the real timers return.
afterEach(async () => {
  await act(async () => resetQueryCaches(store.dispatch));
  jest.useRealTimers();
  jest.restoreAllMocks();
});

test('a table whose entries could not be loaded says so, and can be loaded again', async () => {
  // Read at each request, so flipping it before the press makes the retry succeed.
  let isDown = true;
  serve(() => (isDown ? 500 : [200, []]));
  render(
    <Provider store={store}>
      <FasceList
        {...{ role: 'A', strategy, strategyType: 'classic', players: samplePlayers }}
        selectedSeason={appConfig.currentSeason}
        search="xyz"
        filters={[]}
        handlePlayerClick={() => {}}
      />
    </Provider>,
  );
  await settle();
  isDown = false;
  fireEvent.press(screen.getByText('Try again'));
  await settle();
  expect(screen.queryByText('Try again')).toBeNull();
  screen.getByText(/no player/i);
});
