import { translation } from '@/i18n';
import { openExternalLink } from '@/platform/openExternalLink';
import { setShowSnackbar } from '@/store/slices/appGeneral';
import { store } from '@/store/store';

/** Opens an address outside the app. Never rejects: when nothing on the device can open it, the person reads so. */
export async function openLink(url: string): Promise<void> {
  try {
    await openExternalLink(url);
  } catch (error) {
    console.log(String(error));
    const hasTabs = store.getState().auth.user !== null;
    store.dispatch(setShowSnackbar({ message: translation.t('action_failed_text'), withMargin: hasTabs }));
  }
}
