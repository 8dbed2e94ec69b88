import { carriedOut } from '@/api/carriedOut';
import { generalApi } from '@/api/main/generalApi';
import { changeUser } from '@/auth/currentUser';
import { isOnRecord } from '@/auth/isOnRecord';
import { store } from '@/store/store';

const { updateUser } = generalApi.endpoints;

/** From now on the person's notifications come to this device, and to no other one. */
export async function saveToken(uid: string, token: string): Promise<void> {
  const request = store.dispatch(updateUser.initiate({ token }, { track: false }));
  await carriedOut(request.unwrap(), () => isOnRecord({ token }));
  changeUser(uid, { token });
}
