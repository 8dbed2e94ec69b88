import { useEffect } from 'react';
import { Modal } from 'react-native';
import { InDialog } from '../Input/usePlayerPicker';
import type { DialogProps } from './DialogProps';
import { OpenDialog } from './OpenDialog';
import { guardTaps } from './TapGuard';

/** What the dialog keeps for itself (a busy or a failed action) lasts as long as it is open. */
export function Dialog<Element>(props: DialogProps<Element>) {
  const { open = false, onClose, title } = props;
  useEffect(() => (open ? guardTaps : undefined), [open]);
  return (
    <Modal
      visible={open}
      onRequestClose={onClose}
      aria-label={title}
      {...props}
      transparent
      statusBarTranslucent
      navigationBarTranslucent
    >
      <InDialog value>
        <OpenDialog {...props} />
      </InDialog>
    </Modal>
  );
}
