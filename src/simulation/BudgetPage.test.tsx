import { act, render, screen, waitFor } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { Provider } from 'react-redux';
import { generalApi } from '@/api/main/generalApi';
import { resetQueryCaches } from '@/api/resetQueryCaches';
import { serve } from '@/api/testing/fakeServer';
import appConfig from '@/config';
import type { Strategy } from '@/store/records/strategies';
import { selectStrategy } from '@/store/selectStrategy';
import { setCredentials } from '@/store/slices/auth';
import { store } from '@/store/store';
import { BudgetPage } from './BudgetPage';

jest.mock('@react-navigation/native', () => ({ useIsFocused: () => true, useNavigation: () => ({}) }));
jest.mock('@/components/layout/MainLayout', () => ({
  MainLayout: ({ children }: { children: unknown }) => children,
}));

test('a budget that another phone has changed since the start is shown as it is now', async () => {
  let saved = {
    strategy_id: 's',
    strategy_type: 'classic',
    season: appConfig.nextSeason,
    budget: { P: 9, D: 11, C: 21, A: 59 },
  } as Strategy;
  serve(async ({ path }) => [200, path.endsWith('/v2/strategy') ? [saved] : []]);
  store.dispatch(setCredentials({ token: 'token' }));
  const read = generalApi.endpoints.getStrategies.initiate(undefined, { subscribe: false });
  await act(async () => store.dispatch(read));
  selectStrategy(saved);
  saved = { ...saved, budget: { P: 13, D: 7, C: 21, A: 59 } };

  jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 3_600_000);
  const page = {} as ComponentProps<typeof BudgetPage>;
  render(<BudgetPage {...page} route={{ key: 'b', name: 'Budget', params: undefined }} />, {
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  });
  await waitFor(() => screen.getByText('13'));
  act(() => resetQueryCaches(store.dispatch));
});
