import { useEffect, useEffectEvent } from 'react';
import { mixpanel_events, trackEvent } from '@/analytics';
import { useGetEvent } from '@/api/game/hooks';
import { navigationRef } from '@/navigation';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { setShowNotificationModal } from '@/store/slices/appGeneral';
import { setNotificationModalShow } from '@/store/slices/persisted';

const DELAY_MS = 20_000;

/** Opens the dialog by itself, once per installation, for somebody who gets no notifications yet. */
export function useInvitation() {
  const dispatch = useAppDispatch();
  const inGame = useAppSelector(({ auth }) => auth.user?.brv);
  const isDue = useAppSelector(
    ({ auth, persisted }) => !auth.user?.token && !persisted.notificationModalShow,
  );
  const [event] = useGetEvent(undefined, { skip: !isDue });

  const invite = useEffectEvent(() => {
    // In a running auction it would cover the bidding: the next start is early enough.
    const isInAuction = navigationRef.isReady() && navigationRef.getCurrentRoute()?.name === 'Asta';
    if (!event || isInAuction) return;
    dispatch(setNotificationModalShow(Date.now()));
    dispatch(setShowNotificationModal(true));
    trackEvent(mixpanel_events.notific_permission_modal_showed, { inGame });
  });

  useEffect(() => {
    if (!isDue) return;
    const timer = setTimeout(() => invite(), DELAY_MS);
    return () => clearTimeout(timer);
  }, [isDue]);
}
