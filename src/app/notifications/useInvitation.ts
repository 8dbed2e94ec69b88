import { useEffect, useEffectEvent } from 'react';
import { mixpanel_events, trackEvent } from '@/analytics';
import { useGetEvent } from '@/api/game/hooks';
import { navigationRef } from '@/navigation';
import { isTyping } from '@/platform/isTyping';
import { canGetPush } from '@/platform/push';
import { isWindowOpen } from '@/platform/windowRoom';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { setShowNotificationModal } from '@/store/slices/appGeneral';
import { setNotificationModalShow } from '@/store/slices/persisted';

/** In ms: from the start, and between one try and the next. */
const DELAY = 20_000;

/** Opens the dialog by itself, once per installation, for somebody who gets no notifications yet. */
export function useInvitation() {
  const dispatch = useAppDispatch();
  const inGame = useAppSelector(({ auth }) => auth.user?.brv);
  const isDue = useAppSelector(
    ({ auth, persisted }) => canGetPush && !auth.user?.token && !persisted.notificationModalShow,
  );
  const [event] = useGetEvent(undefined, { skip: !isDue });

  const invite = useEffectEvent(() => {
    if (!event || isBusy()) return;
    dispatch(setNotificationModalShow(Date.now()));
    dispatch(setShowNotificationModal(true));
    trackEvent(mixpanel_events.notific_permission_modal_showed, { inGame });
  });

  useEffect(() => {
    if (!isDue) return;
    const timer = setInterval(() => invite(), DELAY);
    return () => clearInterval(timer);
  }, [isDue]);
}

/** The dialog would cover a running auction, also one that lies under another page, or take a field's letters. */
function isBusy(): boolean {
  const pages = navigationRef.getRootState()?.routes ?? [];
  return isTyping() || isWindowOpen() || pages.some(({ name }) => name === 'Asta');
}
