import { useGetBRVInfo, useUpdateBrvInfo } from '@/api/game/hooks';
import { useUpdateUser } from '@/api/main/hooks';
import { changeUser, currentUser } from '../currentUser';

/** Saves a checked name. The manager game, for those who play it, follows when it can. */
export function useSaveUsername() {
  const updateUser = useUpdateUser();
  const updateBrvInfo = useUpdateBrvInfo();
  const [brvInfo] = useGetBRVInfo();

  return async (username: string) => {
    const { uid, image } = currentUser();
    await updateUser({ user_id: uid, username, profile_image: image }).unwrap();
    changeUser(uid, { username });
    if (brvInfo) updateBrvInfo({ username });
  };
}
