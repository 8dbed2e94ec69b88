import { translation } from '@/i18n';
import { setShowSnackbar } from '@/store/slices/appGeneral';
import { store } from '@/store/store';

/** For whoever has tapped a link that leads nowhere now. */
export function tellFailure() {
  // A link that started the app may fail before its person is known. The message waits for the tabs then.
  const hasTabs = store.getState().auth.token !== null;
  store.dispatch(
    setShowSnackbar({ message: translation.t('action_failed_text'), failed: true, withMargin: hasTabs }),
  );
}
