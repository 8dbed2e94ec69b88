import type { SnackbarMessage } from './records/requests';
import { setShowSnackbar } from './slices/appGeneral';
import { store } from './store';
import { usualFailure } from './usualFailure';

/** Says below the page, wherever the person is by now, that something was not done. */
export function tellFailure(
  message: SnackbarMessage['message'] = usualFailure(),
  withMargin?: SnackbarMessage['withMargin'],
) {
  // The page that asks for the sign-in says so itself.
  if (store.getState().appGeneral.signInModal) return;
  store.dispatch(setShowSnackbar({ message, failed: true, withMargin }));
}
