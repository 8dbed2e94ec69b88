import { useEffect } from 'react';
import { AppState } from 'react-native';
import { onPendingActions } from '@/links';
import type { AppScreenProps } from '@/navigation';
import { useAppSelector } from '@/store/hooks';
import { selectCurrentUser } from '@/store/slices/auth';
import { closeHosted } from '../host/closeHosted';
import { type PendingActionTools, runPendingActions } from './pendingActions';

/** In ms. The link that brought the person back is still being looked up. */
const AFTER_RETURN = 500;
const AFTER_CHANGE = 1000;

/**
 * Looks for what links have left: once the person is known, whenever he leaves the app or comes back, and after each
 * link, because looking one up can take longer than that.
 */
export function usePendingActions(navigation: AppScreenProps<'HomeSkeleton'>['navigation']) {
  const uid = useAppSelector(selectCurrentUser)?.uid;

  useEffect(() => {
    if (!uid) return;

    const openPage: PendingActionTools['openPage'] = (page, params) => {
      // Its invitation stays until the page is left, and each pass finds it again.
      const isOpen = navigation.getState().routes.some(({ name }) => name === page);
      if (isOpen) return;
      closeHosted();
      navigation.navigate(page, params);
    };

    const timers = new Set<ReturnType<typeof setTimeout>>();
    const runAfter = (delay: number, isReturn: boolean) =>
      timers.add(setTimeout(() => runPendingActions({ openPage, isReturn }), delay));

    let last = AppState.currentState;
    runAfter(AFTER_CHANGE, false);
    const subscription = AppState.addEventListener('change', (state) => {
      if (state === last) return;
      if (state === 'active') runAfter(AFTER_RETURN, true);
      last = state;
      runAfter(AFTER_CHANGE, false);
    });
    const stopListening = onPendingActions(() => runAfter(0, false));

    return () => {
      subscription.remove();
      stopListening();
      for (const timer of timers) clearTimeout(timer);
    };
  }, [navigation, uid]);
}
