import { setSignInModal } from './slices/appGeneral';
import { store } from './store';

/** Why something was not done where nobody gives a reason. If the sign-in has run out, the person is asked for it. */
export function usualFailure() {
  if (!store.getState().auth.isExpired) return 'action_failed_text';
  store.dispatch(setSignInModal(true));
  return 'sign_in_again_text';
}
