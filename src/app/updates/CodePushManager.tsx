import { useState } from 'react';
import { Dialog, useCloseThen } from '@/components/MD';
import { translation } from '@/i18n';
import { OutOfTopWindow } from '@/platform/windowRoom';
import { UpdateProgress } from './UpdateProgress';
import { type UpdateQuestion, useCodeUpdates } from './useCodeUpdates';
import { useHasToWait } from './useHasToWait';

const messages = {
  optional: 'Questo aggiornamento sistema dei bug minore e/o aggiunge qualche funzionalità',
  mandatory:
    "Questo aggiornamento è bloccante poichè abbiamo risolto dei problemi che rovinavano l'esperienza di utilizzo",
};

function Question({ mandatory, answer }: UpdateQuestion) {
  const [isOpen, setIsOpen] = useState(true);
  const { closeThen, onGone } = useCloseThen(() => setIsOpen(false));
  return (
    <Dialog
      open={isOpen}
      onGone={onGone}
      title={translation.t('update_available_label')}
      text={mandatory ? messages.mandatory : messages.optional}
      hideXClose
      hideCloseButton={mandatory}
      closeButtonText="Ignora"
      onClose={mandatory ? undefined : () => answer(false)}
      actionButtonText="Aggiorna"
      actionClick={() => closeThen(() => answer(true))}
      testID="code-update"
    />
  );
}

/** Replaces the app's code between two releases in the stores. Needs nothing of the rest of the app. */
export function CodePushManager() {
  const hasToWait = useHasToWait();
  const { question, stage, downloadProgress } = useCodeUpdates(hasToWait);
  // An auction has its controls where the progress stands.
  if (hasToWait) return null;
  return (
    <>
      {question ? (
        <OutOfTopWindow>
          <Question {...question} />
        </OutOfTopWindow>
      ) : null}
      {stage ? <UpdateProgress stage={stage} percent={downloadProgress} /> : null}
    </>
  );
}
