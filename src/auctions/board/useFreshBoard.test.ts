import { renderHook } from '@testing-library/react-native';
import { listenToNotices } from '@/modules/shared/asta/league/listenToNotices';
import type { BoardLeague } from './list/boardLeague';
import { useFreshBoard } from './useFreshBoard';

jest.mock('../useOnReturn', () => ({ useOnReturn: () => true }));
jest.mock('@/modules/shared/asta/league/listenToNotices', () => ({ listenToNotices: jest.fn() }));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test.each([true, false])('an open league is read again now and then; a member of it: %s', (isIscritto) => {
  jest.mocked(listenToNotices).mockClear();
  const refresh = jest.fn();
  const league = { isIscritto, fantaleague: { fantaleague_id: 'a', db: 1 } } as unknown as BoardLeague;
  renderHook(() => useFreshBoard(league, refresh));
  jest.advanceTimersByTime(15_000);
  expect(refresh).toHaveBeenCalledTimes(1);
  // The room's record is shut to strangers.
  expect(listenToNotices).toHaveBeenCalledTimes(isIscritto ? 1 : 0);
});
