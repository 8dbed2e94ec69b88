import { Dialog } from '@/components/MD';
import { translation } from '@/i18n';
import { openStorePage } from '@/platform/storePage';
import { OutOfTopWindow } from '@/platform/windowRoom';
import { useAppSelector } from '@/store/hooks';
import { useHasToWait } from '../updates';

/** Covers an app that is too old for the services, once nothing is lost by it. Nothing but an update ends it. */
export function UpdateAppDialog() {
  const isTooOld = useAppSelector(({ appGeneral }) => Boolean(appGeneral.blockAppForUpdate));
  const hasToWait = useHasToWait();
  if (!isTooOld || hasToWait) return null;
  return (
    <OutOfTopWindow>
      <Dialog
        open
        title={translation.t('new_version_available_label')}
        text={translation.t('store_update_needed')}
        actionButtonText={translation.t('go_to_store_label')}
        actionButtonIcon="store"
        actionClick={openStorePage}
        hideCloseButton
        testID="update-app"
      />
    </OutOfTopWindow>
  );
}
