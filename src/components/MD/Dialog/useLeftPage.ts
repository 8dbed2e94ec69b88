import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useRef } from 'react';

const closers = new Set<() => void>();

/** For whoever leads to a page that may be open already: such a page is not left, and keeps what lies over it. */
export function closePageDialogs() {
  for (const close of closers) close();
}

/** A notification or a link may open another page, over which what lies on the one below would stay. */
export function useLeftPage(open: boolean, onClose?: () => void) {
  const latest = useRef(onClose);
  useEffect(() => {
    latest.current = onClose;
  });
  // Absent where the dialog belongs to no page.
  const page = useContext(NavigationContext);
  useEffect(() => {
    if (!open || !page) return;
    const close = () => latest.current?.();
    const stopListening = page.addListener('blur', close);
    closers.add(close);
    return () => {
      stopListening();
      closers.delete(close);
    };
  }, [open, page]);
}
