import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { Provider } from 'react-redux';
import { serve } from '@/api/testing/fakeServer';
import type { AppScreens } from '@/navigation';
import { settings } from '@/settings';
import { store } from '@/store/store';
import { ContactPage } from './ContactPage';
import { Tutorial } from './Tutorial';
import { TutorialVideo } from './TutorialVideo';

// Jest lifts these calls above the imports, so the pages load with the mocks in place. A lifted
// factory can't rely on imported names, hence the `require` inside it.
jest.mock(
  'react-native-safe-area-context',
  () => require('react-native-safe-area-context/jest/mock').default,
);
// A plain string renders as a host element of that name, which keeps its props readable without a
// real player.
jest.mock('@/platform/videoPlayer/VideoPlayer', () => ({ VideoPlayer: 'VideoPlayer' }));

const Stack = createNativeStackNavigator<AppScreens>();

/** Opens the pages with the first of them in front, and gives what was reported since. */
function open(first: 'Contattaci' | 'Tutorial Iniziale', params?: AppScreens['Tutorial Iniziale']) {
  // Comes before `render`, so that requests sent while the pages mount are caught too.
  const calls = serve(() => [200, {}]);
  render(
    <Provider store={store}>
      <NavigationContainer>
        <Stack.Navigator initialRouteName={first}>
          <Stack.Screen name="Contattaci" component={ContactPage} />
          <Stack.Screen name="Tutorial Iniziale" component={Tutorial} initialParams={params} />
          <Stack.Screen name="Video Tutorial" component={TutorialVideo} />
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  // A function, not a list, because events arrive after the render: at each try `waitFor` parses
  // whatever has been gathered by then. A body that isn't valid JSON throws here.
  return () => calls.map(({ body }) => JSON.parse(body));
}

beforeEach(() => void jest.spyOn(console, 'log').mockImplementation());
afterEach(() => jest.restoreAllMocks());

// The last column is a place in `settings.tutorialVideoIds`: `welcome_asta` expects 3 because its
// text holds `videos[3]`, which is built from place 3.
test.each([
  ['welcome_strategy', 'Welcome Coach!', 0],
  ['welcome_asta', 'WELCOME COACH!', 3],
])('%s counts as seen once it opens, and leads to its video', async (tutorial, title, video) => {
  const reported = open('Tutorial Iniziale', { from: 'Aste', tutorial });
  // Read without waiting, so the page has to mark the tutorial while it mounts, not after an
  // answer from the server.
  expect(store.getState().persisted.tutorialChecked).toContain(tutorial);
  const event = { event: 'tutorial_intro', props: expect.objectContaining({ tutorial: title }) };
  await waitFor(() => expect(reported()).toContainEqual(expect.objectContaining(event)));

  fireEvent.press(screen.getByText('Watch Tutorial'));
  const player = await waitFor(() => screen.UNSAFE_getByProps({ videoId: settings.tutorialVideoIds[video] }));
  expect(player.props.playing).toBe(true);
  screen.getByTestId('navigationID-Benvenuto');
});

test('without the Instagram app its page opens on the web; whoever has no browser reads so, and the tap counts', async () => {
  // Rejects for every address, so the app's link and the web link both fail and the whole chain of
  // fallbacks runs.
  const openURL = jest.spyOn(Linking, 'openURL').mockRejectedValue(new Error('No app for this link'));
  const reported = open('Contattaci');
  fireEvent.press(screen.getByTestId('instagram-button'));
  const event = { event: 'instagram_cliccato', props: expect.objectContaining({ tutorial: 'creator' }) };
  await waitFor(() => expect(reported()).toContainEqual(expect.objectContaining(event)));
  // Compares the full list of calls, which pins the order and also rules out a third attempt.
  expect(openURL.mock.calls).toEqual([
    [`instagram://user?username=${settings.instagramAccount}`],
    [settings.instagramUrl],
  ]);
  expect(store.getState().appGeneral.showSnackbar).toMatchObject({ failed: true });
});
