/*
 * Takes a `Guard` through two failures and a recovery, with the real store and a fake server. The
 * reply decides whether the child throws, so the test also shows that a retry fetches again before
 * it redraws.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Provider } from 'react-redux';
import { useGetStrategies } from '@/api/main/hooks';
import { serve } from '@/api/testing/fakeServer';
import { translation } from '@/i18n';
import { setCredentials } from '@/store/slices/auth';
import { store } from '@/store/store';
import { Guard } from './Guard';

// `console.log` is both silenced and watched: the report of the failure is expected there.
beforeEach(() => {
  for (const method of ['log', 'error'] as const) jest.spyOn(console, method).mockImplementation();
});

function Seasons() {
  const [strategies] = useGetStrategies();
  // Draws nothing until the reply is there; then a null `season` throws the TypeError that the
  // guard has to catch.
  return strategies?.map(({ strategy_id, season }) => <Text key={strategy_id}>{season.toUpperCase()}</Text>);
}

test('what breaks leaves the rest alone, is reported, and is drawn from fresh replies when asked again', async () => {
  let season: string | null = null;
  serve(() => [200, [{ strategy_id: 's1', season }]]);
  store.dispatch(setCredentials({ token: 'bearer' }));
  render(
    <Provider store={store}>
      <Text>Around it</Text>
      <Guard name="The seasons">
        <Seasons />
      </Guard>
    </Provider>,
  );
  await screen.findByText(translation.t('broken_text'));
  screen.getByText('Around it');
  expect(console.log).toHaveBeenCalledWith('The seasons could not be drawn:', expect.any(TypeError));

  // The first retry still gets null and must end in the message again, which shows that the guard
  // can catch more than once.
  fireEvent.press(screen.getByTestId('load-retry'));
  await screen.findByText(translation.t('broken_text'));
  // The server's callback reads this variable at each request, so only a reply fetched after this
  // line carries the new season.
  season = 'Prima';
  fireEvent.press(await screen.findByTestId('load-retry'));
  await screen.findByText('PRIMA');

  screen.unmount();
  // The store hears of it a frame later.
  await new Promise(requestAnimationFrame);
});
