import { useRef, useState } from 'react';
import type { NotificationPreference } from '@/api/main/account';
import { useGetNotificationPreference, useSaveNotificationPreference } from '@/api/main/hooks';
import { assets } from '@/assets';
import { Dialog, Image, Typography, theme, View } from '@/components/MD';
import { translation } from '@/i18n';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { setShowNotificationModal } from '@/store/slices/appGeneral';
import { selectCurrentUser } from '@/store/slices/auth';
import { NotificationPreferences } from './NotificationPreferences';
import { usualPreferences } from './preferences';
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
  const [saved, status] = useGetNotificationPreference({ skip: !token });
  const [edited, setEdited] = useState<NotificationPreference[]>();
  const selection = edited ?? saved ?? usualPreferences;

  const latest = useRef(selection);
  const savePreferences = useSaveNotificationPreference();
  const enable = useEnableNotifications(() => latest.current);

  function choose(preferences: NotificationPreference[]) {
    latest.current = preferences;
    setEdited(preferences);
  }
  const close = () => dispatch(setShowNotificationModal(false));

  async function confirm() {
    // Whatever the services answer from here on, this is what the person sees and saves.
    choose(selection);
    if (token) await savePreferences({ pref: selection, token }).unwrap();
    else await enable();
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
      loading={!edited && status === 'pending'}
      actionClick={confirm}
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
        <NotificationPreferences preferences={selection} setPreferences={choose} />
      </View>
    </Dialog>
  );
}

function RewardBanner() {
  return (
    <View direction="row" centerCenter spacing={2} py={1}>
      <Image src={assets.general.coins} width={72} height={60} resizeMode="contain" />
      <View>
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
