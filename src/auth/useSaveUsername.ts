import { useUpdateBrvInfo } from '@/api/game/hooks';
import { GameRefusal, refusalOf } from '@/api/game/refusal';
import { useUpdateUser } from '@/api/main/hooks';
import { changeUser, currentUser } from './currentUser';

/** Saves a checked name, for those who play the manager game there too: rivals see that one. */
export function useSaveUsername() {
  const updateUser = useUpdateUser();
  const updateBrvInfo = useUpdateBrvInfo();

  return async (username: string) => {
    const { uid, image, brv } = currentUser();
    await updateUser({ user_id: uid, username, profile_image: image }).unwrap();
    if (brv) {
      const refusal = refusalOf(await updateBrvInfo({ username }).unwrap());
      if (refusal) throw new GameRefusal(refusal);
    }
    changeUser(uid, { username });
  };
}
