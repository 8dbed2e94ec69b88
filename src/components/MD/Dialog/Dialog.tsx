import { useEffect } from 'react';
import { Modal } from 'react-native';
import { InDialog } from '../Input/usePlayerPicker';
import type { DialogProps } from './DialogProps';
import { OpenDialog } from './OpenDialog';
import { countDialog } from './openDialogs';
import { guardTaps } from './TapGuard';
import { useDialogWindow } from './useDialogWindow';
import { useLeftPage } from './useLeftPage';

/** What the dialog keeps for itself (a busy or a failed action) lasts as long as it is open. */
export function Dialog<Element>({ onGone, ...props }: DialogProps<Element>) {
  const { open = false, onClose, title } = props;
  useEffect(() => (open ? guardTaps : undefined), [open]);
  useEffect(() => (open ? countDialog() : undefined), [open]);
  useLeftPage(open, onClose);
  const window = useDialogWindow(open, onGone);
  return (
    <Modal
      onRequestClose={onClose}
      aria-label={title}
      {...props}
      {...window}
      transparent
      statusBarTranslucent
      navigationBarTranslucent
    >
      {open ? (
        <InDialog value>
          <OpenDialog {...props} />
        </InDialog>
      ) : null}
    </Modal>
  );
}
