import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useRef } from 'react';
import { Modal } from 'react-native';
import { InDialog } from '../Input/usePlayerPicker';
import type { DialogProps } from './DialogProps';
import { OpenDialog } from './OpenDialog';
import { guardTaps } from './TapGuard';
import { useDialogWindow } from './useDialogWindow';

/** What the dialog keeps for itself (a busy or a failed action) lasts as long as it is open. */
export function Dialog<Element>({ onGone, ...props }: DialogProps<Element>) {
  const { open = false, onClose, title } = props;
  useEffect(() => (open ? guardTaps : undefined), [open]);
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

/** A notification or a link may open another page, over which the dialog of the one below would stay. */
function useLeftPage(open: boolean, onClose?: () => void) {
  const latest = useRef(onClose);
  useEffect(() => {
    latest.current = onClose;
  });
  // Absent where the dialog belongs to no page.
  const page = useContext(NavigationContext);
  useEffect(() => {
    if (open) return page?.addListener('blur', () => latest.current?.());
  }, [open, page]);
}
