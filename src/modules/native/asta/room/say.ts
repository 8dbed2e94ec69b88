import { setShowSnackbar } from '@/store/slices/appGeneral';
import { store } from '@/store/store';

/** In px: the controls at the room's foot stay in sight. */
const ABOVE_FOOTER = 96;

/** Tells the person in the room that something was not done, and why. */
export const say = (message: string) => {
  store.dispatch(setShowSnackbar({ message, failed: true, withMargin: ABOVE_FOOTER }));
};
