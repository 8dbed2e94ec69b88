import { useRef } from 'react';

/** For a dialog that leads on to something else, which a phone can open only when the dialog's window has gone. */
export function useCloseThen(onClose: () => void) {
  const next = useRef<() => void>(undefined);
  return {
    closeThen(open: () => void) {
      next.current = open;
      onClose();
    },
    /** Of the dialog. */
    onGone() {
      next.current?.();
      next.current = undefined;
    },
  };
}
