import { useEffect } from 'react';
import { AppState } from 'react-native';
import { useCreateFriendRequest } from '@/api/game/hooks';
import type { AppScreenProps } from '@/navigation';
import { runPendingActions } from './pendingActions';

/** In ms. The link that brought the person back is still being looked up. */
const AFTER_RETURN = 500;
const AFTER_CHANGE = 1000;

/** Looks for what links have left, at the start and whenever the person leaves the app or comes back. */
export function usePendingActions(navigation: AppScreenProps<'HomeSkeleton'>['navigation']) {
  const sendFriendRequest = useCreateFriendRequest();

  useEffect(() => {
    const timers = new Set<ReturnType<typeof setTimeout>>();
    const runAfter = (delay: number, isReturn: boolean) =>
      timers.add(
        setTimeout(
          () => runPendingActions({ openPage: navigation.navigate, sendFriendRequest, isReturn }),
          delay,
        ),
      );

    let last = AppState.currentState;
    runAfter(AFTER_CHANGE, false);
    const subscription = AppState.addEventListener('change', (state) => {
      if (state === last) return;
      if (state === 'active') runAfter(AFTER_RETURN, true);
      last = state;
      runAfter(AFTER_CHANGE, false);
    });

    return () => {
      subscription.remove();
      for (const timer of timers) clearTimeout(timer);
    };
  }, [navigation, sendFriendRequest]);
}
