import { useEffect, useState } from 'react';
import { Modal } from 'react-native';
import { translation } from '@/i18n';
import { InDialog } from '../Input/usePlayerPicker';
import type { DialogProps } from './DialogProps';
import { OpenDialog } from './OpenDialog';
import { countDialog } from './openDialogs';
import { guardTaps } from './TapGuard';
import { useUnsavedForm } from './unsavedForms';
import { useDialogWindow } from './useDialogWindow';
import { useLeftPage } from './useLeftPage';

/** What the dialog keeps for itself (a busy or a failed action) lasts as long as it is open. */
export function Dialog<Element>({
  onGone,
  isChanged = false,
  saveChanges,
  onClose,
  ...others
}: DialogProps<Element>) {
  const [isAsking, setIsAsking] = useState(false);
  const close = onClose && isChanged ? () => setIsAsking(true) : onClose;
  const isWanted = others.open ?? false;
  const isAway = useLeftPage(isWanted, close, isChanged);
  const open = isWanted && !isAway;
  if (isAsking && !open) setIsAsking(false);

  useUnsavedForm(isWanted && isChanged);
  useEffect(() => (open ? guardTaps : undefined), [open]);
  useEffect(() => (open ? countDialog() : undefined), [open]);
  const window = useDialogWindow(open, onGone);
  const props = { ...others, open, onClose: close };
  return (
    <Modal
      onRequestClose={close}
      aria-label={props.title}
      {...props}
      {...window}
      transparent
      statusBarTranslucent
      navigationBarTranslucent
    >
      {open ? (
        <InDialog value>
          <OpenDialog {...props} />
          {isAsking ? (
            <UnsavedQuestion
              onStay={() => setIsAsking(false)}
              onDrop={() => onClose?.()}
              save={saveChanges}
            />
          ) : null}
        </InDialog>
      ) : null}
    </Modal>
  );
}

interface UnsavedQuestionProps {
  onStay: () => void;
  onDrop: () => void;
  /** Absent where what has been made cannot be saved in one go. */
  save?: () => unknown;
}

/** Comes before a form closes that has something unsaved. */
export const UnsavedQuestion = ({ onStay, onDrop, save }: UnsavedQuestionProps) => (
  <Dialog
    open
    onClose={onStay}
    text={translation.t('close_without_saving_text')}
    closeButtonText={translation.t('dont_save_text')}
    onSecondButtonClick={onDrop}
    actionClick={save ?? onStay}
    actionButtonText={translation.t(save ? 'save_changes_text' : 'keep_editing_text')}
    iconPosition={save ? 'start' : 'none'}
    testID="unsaved"
  />
);
