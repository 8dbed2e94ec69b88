import { Dialog } from '@/components/MD';
import { translation } from '@/i18n';
import { openStorePage } from '@/platform/storePage';
import { useAppSelector } from '@/store/hooks';

/** Covers an app that is too old for the services. Nothing but an update ends it. */
export function UpdateAppDialog() {
  const open = useAppSelector(({ appGeneral }) => Boolean(appGeneral.blockAppForUpdate));
  return (
    <Dialog
      open={open}
      title={translation.t('new_version_available_label')}
      text={translation.t('store_update_needed')}
      actionButtonText={translation.t('go_to_store_label')}
      actionButtonIcon="store"
      actionClick={openStorePage}
      hideCloseButton
      testID="update-app"
    />
  );
}
