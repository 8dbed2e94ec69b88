import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useRef, useState } from 'react';

const closers = new Set<() => void>();

/** For whoever leads to a page that may be open already: such a page is not left, and keeps what lies over it. */
export function closePageDialogs() {
  for (const close of closers) close();
}

/**
 * A notification or a link may open another page, over which what lies on the one below would stay: it closes. What
 * the person has changed there is only out of sight until he comes back. Returns whether it is.
 */
export function useLeftPage(open: boolean, onClose?: () => void, isChanged = false): boolean {
  const [isAway, setIsAway] = useState(false);
  const latest = useRef({ isChanged, onClose });
  useEffect(() => {
    latest.current = { isChanged, onClose };
  });
  // Absent where the dialog belongs to no page.
  const page = useContext(NavigationContext);
  useEffect(() => {
    if (!open || !page) return;
    const close = () => latest.current.onClose?.();
    const endListening = [
      page.addListener('blur', () => (latest.current.isChanged ? setIsAway(true) : close())),
      page.addListener('focus', () => setIsAway(false)),
    ];
    // One that is out of sight asks when its page would go, not before.
    const closeInSight = () => void (page.isFocused() && close());
    closers.add(closeInSight);
    return () => {
      for (const end of endListening) end();
      closers.delete(closeInSight);
      setIsAway(false);
    };
  }, [open, page]);
  return isAway;
}
