/*
 * Checks that the hook asks for the matches again once the transfer deadline passes, and not a
 * second time later. The clock is moved through the offset in the shared store, so each test has
 * to leave it at zero.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { resetQueryCaches } from '@/api/resetQueryCaches';
import { serve } from '@/api/testing/fakeServer';
import { setCurrentDay } from '@/store/slices/matches';
import { setOffset } from '@/store/slices/persisted';
import { store } from '@/store/store';
import { useCalculateMatchData } from './useCalculateMatchData';

const HOUR = 3_600_000;
const wrapper = ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>;

/**
 * The offset is negative to go forward: two hours are -7,200,000 ms.
 */
const letPass = (hours: number) => act(async () => void store.dispatch(setOffset({ offset: -hours * HOUR })));

afterEach(async () => {
  await letPass(0);
  await act(async () => resetQueryCaches(store.dispatch));
  jest.restoreAllMocks();
});

test('the opponents’ last lineups are read when the first match begins, once', async () => {
  const calls = serve(() => [200, []]);
  const reads = () => calls.filter(({ path }) => path.endsWith('/get-brv-matches')).length;
  const deadline = new Date(Date.now() + HOUR).toISOString();
  store.dispatch(setCurrentDay({ day: 24, end_current_transfer_market: deadline }));
  renderHook(useCalculateMatchData, { wrapper });
  await waitFor(() => expect(reads()).toBe(1));
  await letPass(0.5);
  // The deadline is one hour away, so half an hour leaves it ahead and two hours put it behind.
  await letPass(2);
  await waitFor(() => expect(reads()).toBe(2));
  await letPass(3);
  expect(reads()).toBe(2);
});
