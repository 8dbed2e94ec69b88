import { useEffect } from 'react';
import { useUpdateUser } from '@/api/main/hooks';
import { device } from '@/platform/device';
import { useAppSelector } from '@/store/hooks';
import { selectCurrentUser } from '@/store/slices/auth';

/** Tells the services on which platform the person uses the app now. */
export function useLastPlatform() {
  const updateUser = useUpdateUser();
  const { uid, last_platform } = useAppSelector(selectCurrentUser) ?? {};
  useEffect(() => {
    if (!uid || last_platform === device.platform) return;
    updateUser({ user_id: uid, last_platform: device.platform });
  }, [uid, last_platform, updateUser]);
}
