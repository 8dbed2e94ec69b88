/*
 * Checks that the team page swaps its waiting state for a retry view as soon as the store reports
 * the players missing.
 */
import { act, render, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { serve } from '@/api/testing/fakeServer';
import { phone } from '@/components/testing/phone';
import { setMissingPlayers } from '@/store/slices/player';
import { store } from '@/store/store';
import { TeamPage } from './TeamPage';

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  // Does nothing, so the page's claim of the roles does not run here.
  useFocusEffect: () => {},
}));

test('players that cannot be had are no endless wait', async () => {
  // No request ever settles, so no failure can come from the network and the retry view must stem
  // from the store.
  serve(() => new Promise(() => {}));
  const navigation = { goBack: jest.fn() } as unknown as ComponentProps<typeof TeamPage>['navigation'];
  render(<TeamPage navigation={navigation} route={{ key: 'k', name: 'Rosa' } as never} />, {
    wrapper: phone,
  });
  // Shows that waiting alone brings no retry, which gives the later find its meaning.
  expect(screen.queryByTestId('load-retry')).toBeNull();
  act(() => void store.dispatch(setMissingPlayers({ set: 'serie-a', isMissing: true })));
  await screen.findByTestId('load-retry');
});
