import { useEffect } from 'react';
import { crashReporter } from '@/platform/crashReporter';
import { onNotificationOpened, takeLaunchNotification } from '@/platform/push';
import { openNotification } from './openNotification';

export function useOpenedNotifications() {
  useEffect(() => {
    openLaunchNotification();
    return onNotificationOpened((payload) => {
      console.log('Notification opened: ', payload);
      openNotification(payload);
    });
  }, []);
}

function openLaunchNotification() {
  try {
    const payload = takeLaunchNotification();
    if (!payload) return;
    console.log('Initial notification was:', payload);
    openNotification(payload, true);
  } catch (error) {
    crashReporter.report('The notification that started the app could not be opened', error);
  }
}
