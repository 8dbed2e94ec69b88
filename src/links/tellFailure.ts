import { translation } from '@/i18n';
import { setShowSnackbar } from '@/store/slices/appGeneral';
import { store } from '@/store/store';

/** For whoever has tapped a link that leads nowhere now. */
export function tellFailure() {
  const hasTabs = store.getState().auth.user !== null;
  store.dispatch(
    setShowSnackbar({ message: translation.t('action_failed_text'), failed: true, withMargin: hasTabs }),
  );
}
