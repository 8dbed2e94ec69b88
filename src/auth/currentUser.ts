import { type AuthUser, selectCurrentUser, setUser } from '@/store/slices/auth';
import { store } from '@/store/store';

/** For the moment of an action: the screen that starts it may have been drawn with an older record. */
export function currentUser(): AuthUser {
  const user = selectCurrentUser(store.getState());
  if (!user) throw new Error('Nobody is signed in');
  return user;
}

/** Keeps what a service has accepted, unless the person has left while it answered. */
export function changeUser(uid: string, changes: Partial<AuthUser>) {
  const user = selectCurrentUser(store.getState());
  if (user?.uid === uid) store.dispatch(setUser({ user: { ...user, ...changes } }));
}
