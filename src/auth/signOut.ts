import { resetQueryCaches } from '@/api/resetQueryCaches';
import { awaitLine, dropWaitingEdits, saveWaitingEdits } from '@/api/unsavedEdits';
import { onStoredElsewhere } from '@/platform/savedElsewhere';
import { setWarnedOfLoss } from '@/store/slices/appGeneral';
import { logout } from '@/store/slices/auth';
import { type RootState, store } from '@/store/store';
import { updateAuthState } from './authPhase';
import { authService } from './authService';
import { forgetPerson } from './forgetPerson';
import { giveUpNotifications } from './giveUpNotifications';
import { isSignedIn, lastPerson } from './session';

/** Ends the sign-in on this device, whatever the services say, and leaves nothing of the person behind. */
export async function signOut() {
  await Promise.all([saveWaitingEdits(), giveUpNotifications()]);
  await authService.logout().catch((error) => console.log('Error signing out:', error));
  await leave();
}

/** For whoever asks for it. If edits can't be saved he stays, reads so (`LostEdits`), and may ask again. */
export async function signOutWithEdits() {
  if (isLossTold(store.getState()) || (await saveWaitingEdits())) return signOut();
  awaitLine();
  store.dispatch(setWarnedOfLoss(true));
}

/** Whether `LostEdits` says so. */
export const isLossTold = ({ appGeneral }: RootState) =>
  appGeneral.isWarnedOfLoss || appGeneral.waitingEdits.length > 0;

/**
 * Another tab that signs the person out, or somebody else in, takes this one along. Tokens that are renewed, or run
 * out, leave him in place. Returns what ends it.
 */
export const leaveWithOtherTabs = () =>
  onStoredElsewhere('user_id', async () => {
    const person = lastPerson();
    if (!store.getState().auth.token || (person && isSignedIn(person))) return;
    // Whoever is there instead already makes something that the end of this sign-in would take away.
    if (!person) await saveWaitingEdits();
    await leave();
  });

async function leave() {
  dropWaitingEdits();
  store.dispatch(logout());
  updateAuthState('loggedOut');
  // The signed-in screens are gone one turn later; before that they would ask for their data again.
  await new Promise((resolve) => setTimeout(resolve));
  forgetPerson();
  resetQueryCaches(store.dispatch);
}
