import type { SnackbarMessage } from './records/requests';
import { setShowSnackbar } from './slices/appGeneral';
import { store } from './store';

/** Says below the page, wherever the person is by now, that something was not done. */
export function tellFailure(
  message: SnackbarMessage['message'] = 'action_failed_text',
  withMargin?: SnackbarMessage['withMargin'],
) {
  store.dispatch(setShowSnackbar({ message, failed: true, withMargin }));
}
