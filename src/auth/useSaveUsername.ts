import { readAgain } from '@/api/cachedReply';
import { carriedOut } from '@/api/carriedOut';
import { gameApi } from '@/api/game/gameApi';
import { useUpdateBrvInfo } from '@/api/game/hooks';
import { agreed } from '@/api/game/refusal';
import { useUpdateUser } from '@/api/main/hooks';
import { changeUser, currentUser } from './currentUser';
import { isOnRecord } from './isOnRecord';

/** Saves a checked name, for those who play the manager game there too: rivals see that one. */
export function useSaveUsername() {
  const updateUser = useUpdateUser();
  const updateBrvInfo = useUpdateBrvInfo();

  return async (username: string) => {
    const { uid, image, brv } = currentUser();
    const request = updateUser({ user_id: uid, username, profile_image: image });
    await carriedOut(request.unwrap(), () => isOnRecord({ username }));
    if (brv) {
      await agreed(updateBrvInfo({ username }).unwrap(), async () => {
        const manager = await readAgain(gameApi.endpoints.getBrvInfo, undefined);
        return manager?.username === username;
      });
    }
    changeUser(uid, { username });
  };
}
