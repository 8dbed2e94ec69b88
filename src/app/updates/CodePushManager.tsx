import { Dialog } from '@/components/MD';
import { translation } from '@/i18n';
import { UpdateProgress } from './UpdateProgress';
import { useCodeUpdates } from './useCodeUpdates';
import { useHasToWait } from './useHasToWait';

const messages = {
  optional: 'Questo aggiornamento sistema dei bug minore e/o aggiunge qualche funzionalità',
  mandatory:
    "Questo aggiornamento è bloccante poichè abbiamo risolto dei problemi che rovinavano l'esperienza di utilizzo",
};

/** Replaces the app's code between two releases in the stores. Needs nothing of the rest of the app. */
export function CodePushManager() {
  const { question, shown, downloadProgress, hide } = useCodeUpdates();
  const hasToWait = useHasToWait();
  const mandatory = question?.mandatory ?? false;
  return (
    <>
      <Dialog
        open={question !== undefined && !hasToWait}
        title={translation.t('update_available_label')}
        text={mandatory ? messages.mandatory : messages.optional}
        hideXClose
        hideCloseButton={mandatory}
        closeButtonText="Ignora"
        onClose={mandatory ? undefined : () => question?.answer(false)}
        actionButtonText="Aggiorna"
        actionClick={() => question?.answer(true)}
        testID="code-update"
      />
      {shown ? <UpdateProgress stage={shown} percent={downloadProgress} onClose={hide} /> : null}
    </>
  );
}
