import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { useAppSelector } from '@/store/hooks';
import type { AuctionLeague, Fantateam } from '@/store/records/auctions';
import type { Strategy } from '@/store/records/strategies';
import { selectStrategy } from '@/store/selectStrategy';
import { setAsta } from '@/store/slices/asta';
import { setTabValue } from '@/store/slices/persisted';
import { store } from '@/store/store';
import { usePriceRules } from './usePriceRules';
import { useRoleTab } from './useRoleTab';

const classic = { strategy_id: 'classic', strategy_type: 'classic' } as Strategy;
const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;

test.each([
  ['outside an auction the first role', undefined, 'P'],
  ['in a mantra auction the same role', { mine: {} as Fantateam }, 'W'],
])('opening a classic strategy shows %s', (_, fantaTeams, role) => {
  store.dispatch(setAsta(fantaTeams ? ({ asta_type: 'mantra' } as AuctionLeague) : null));
  selectStrategy({ ...classic, strategy_type: 'mantra' });
  store.dispatch(setTabValue(8));
  const { result } = renderHook(
    () => {
      usePriceRules(
        useAppSelector(({ strategy }) => strategy.strategy),
        fantaTeams,
      );
      return useRoleTab();
    },
    { wrapper },
  );
  expect(result.current.role).toBe('W');
  act(() => selectStrategy(classic));
  expect(result.current.role).toBe(role);
});
