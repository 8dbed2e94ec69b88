import { useEffect } from 'react';
import { useUpdateUser } from '@/api/main/hooks';
import { device } from '@/platform/device';
import { store } from '@/store/store';

/** Tells the services on which platform the person uses the app now. */
export function useLastPlatform() {
  const updateUser = useUpdateUser();
  useEffect(() => {
    const { user } = store.getState().auth;
    if (!user || user.last_platform === device.platform) return;
    updateUser({ user_id: user.uid, last_platform: device.platform });
  }, [updateUser]);
}
