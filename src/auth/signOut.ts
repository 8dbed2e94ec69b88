import { resetQueryCaches } from '@/api/resetQueryCaches';
import { dropWaitingEdits, saveWaitingEdits } from '@/api/savedEdits';
import { unregisterFromPush } from '@/platform/push';
import { logout } from '@/store/slices/auth';
import { store } from '@/store/store';
import { updateAuthState } from './authPhase';
import { authService } from './authService';
import { forgetPerson } from './forgetPerson';

/** Ends the sign-in on this device, whatever the services say, and leaves nothing of the person behind. */
export async function signOut() {
  await saveWaitingEdits();
  unregisterFromPush().catch((error) => console.log('This device may still get notifications:', error));
  await authService.logout().catch((error) => console.log('Error signing out:', error));
  dropWaitingEdits();
  store.dispatch(logout());
  updateAuthState('loggedOut');
  // The signed-in screens are gone one turn later; before that they would ask for their data again.
  await new Promise((resolve) => setTimeout(resolve));
  forgetPerson();
  resetQueryCaches(store.dispatch);
}
