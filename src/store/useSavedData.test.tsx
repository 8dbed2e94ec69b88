import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { setTabValue } from './slices/persisted';
import { store } from './store';
import { useSavedData } from './useSavedData';

const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;

test('saved values come back under their names, and names that hold nothing are left out', () => {
  const { result } = renderHook(() => useSavedData(['tabValue', 'comparison']), { wrapper });
  expect(result.current[0]).toEqual({ tabValue: 0 });
  expect(result.current[0]).not.toHaveProperty('comparison');

  act(() => result.current[1]('comparison', 'text'));
  act(() => void store.dispatch(setTabValue(4)));
  expect(result.current[0]).toEqual({ tabValue: 4, comparison: 'text' });
});
