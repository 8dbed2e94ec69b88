import { useEffect, useRef, useState } from 'react';
import type { NotificationPreference } from '@/api/main/account';
import { useGetNotificationPreference } from '@/api/main/hooks';
import { assets } from '@/assets';
import { LoadFailure } from '@/components/layout/LoadFailure';
import { Dialog, Image, Typography, theme, View } from '@/components/MD';
import { translation } from '@/i18n';
import { checkPushPermission } from '@/platform/push';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { setShowNotificationModal } from '@/store/slices/appGeneral';
import { selectCurrentUser } from '@/store/slices/auth';
import { NotificationPreferences } from './NotificationPreferences';
import { usualPreferences } from './preferences';
import { savePreferences } from './savePreferences';
import { useEnableNotifications } from './useEnableNotifications';
import { useInvitation } from './useInvitation';
import { useOpenedNotifications } from './useOpenedNotifications';
import { useTokenRefresh } from './useTokenRefresh';

/** Follows opened notifications, and lets people choose which ones they get. */
export function Notification() {
  useOpenedNotifications();
  useTokenRefresh();
  useInvitation();

  const dispatch = useAppDispatch();
  const open = useAppSelector(({ appGeneral }) => Boolean(appGeneral.showNotificationModal));
  const token = useAppSelector(selectCurrentUser)?.token;
  // Another phone may have changed them since the dialog was last open.
  const asked = { skip: !token || !open, refetchOnMountOrArgChange: true };
  const [saved, status, askAgain] = useGetNotificationPreference(asked);
  const [edited, setEdited] = useState<NotificationPreference[]>();
  const latestSaved = status === 'fulfilled' ? saved : undefined;
  const selection = edited ?? (token ? latestSaved : usualPreferences);

  useEffect(() => {
    // The whole list is saved: what was chosen beside an earlier one would undo what was changed since.
    if (token && !open) setEdited(undefined);
  }, [token, open]);

  const latest = useRef(usualPreferences);
  const enable = useEnableNotifications(() => latest.current);
  /** Another device's token, until this one's has taken its place: a second try finds the system asked already. */
  const replaced = useRef<string>(undefined);

  function choose(preferences: NotificationPreference[]) {
    latest.current = preferences;
    setEdited(preferences);
  }
  const close = () => dispatch(setShowNotificationModal(false));

  async function confirm(pref: NotificationPreference[]) {
    // Whatever the services answer from here on, this is what the person sees and saves.
    choose(pref);
    // Who gets notifications on his last phone has still to allow them on a new one.
    if (!token || token === replaced.current || (await checkPushPermission()) === 'askable') {
      replaced.current = token ?? undefined;
      if (await enable()) return close();
      replaced.current = undefined;
    }
    if (token) await savePreferences(latest.current, token);
    close();
  }

  return (
    <Dialog
      open={open}
      onClose={close}
      aria-label={translation.t('notification_preferences_label')}
      fullScreen
      backgroundImage={assets.background.background_white}
      oppositeColor
      loading={!selection && status !== 'rejected'}
      actionClick={selection && (() => confirm(selection))}
      actionButtonColor="success"
      iconPosition="none"
      actionButtonText={translation.t(token ? 'save_preferences_label' : 'enable_notifications_label')}
      hideCloseButton={Boolean(token)}
      closeButtonText={translation.t('close_button')}
      closeButtonColor={theme.palette.text.opposite.secondary}
      testID="notifications"
    >
      <View scrollable flex1 px={1}>
        <View px={4} pb={1}>
          <Typography variant="h4" weight="800" oppositeColor uppercase align="center" role="heading">
            {translation.t('dont_forget_lineup_text')}
          </Typography>
        </View>
        <RewardBanner />
        {selection ? <NotificationPreferences preferences={selection} setPreferences={choose} /> : null}
        {!selection && status === 'rejected' ? (
          <View backgroundColor="primary" borderRadius={4} p={2} mt={1}>
            <LoadFailure onRetry={askAgain} />
          </View>
        ) : null}
      </View>
    </Dialog>
  );
}

function RewardBanner() {
  return (
    <View direction="row" centerCenter spacing={2} py={1}>
      <Image src={assets.general.coins} width={72} height={60} resizeMode="contain" />
      <View flexShrink>
        <Typography variant="h5" weight="800" oppositeColor>
          {translation.t('plus_fanta_millions')}
        </Typography>
        <Typography variant="body2" oppositeColor>
          {translation.t('activate_notifications')}
        </Typography>
      </View>
    </View>
  );
}
