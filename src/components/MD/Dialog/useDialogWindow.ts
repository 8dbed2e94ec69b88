import { useEffect, useLayoutEffect, useRef, useState } from 'react';
import { Platform } from 'react-native';
import { leaveFocus } from '@/platform/leaveFocus';

/** In ms. A phone that has refused to show a window never says that it is gone. */
const LONGEST_EXIT = 1000;

/**
 * Settings for the platform's modal. `onGone` is called each time that the dialog was open, as soon as its window has
 * left the screen; also when the dialog is unmounted. `countInner` is for the modal's `WindowRoom`.
 */
export function useDialogWindow(open: boolean, onGone?: () => void) {
  const latest = useRef(onGone);
  useEffect(() => {
    latest.current = onGone;
  });

  // Before the window takes it.
  const returnFocus = useRef<() => void>(undefined);
  useLayoutEffect(() => {
    if (open) returnFocus.current = leaveFocus();
  }, [open]);

  const [inner, countInner] = useState(0);
  // Told to take away a window with another one on it, iOS takes that one, and leaves the first over the app, invisible.
  const isNeeded = open || inner > 0;

  const [isAppearing, setIsAppearing] = useState(false);
  /** Runs as long as the window of the closed dialog may still be on the screen. */
  const exit = useRef<ReturnType<typeof setTimeout>>(undefined);
  function endExit() {
    clearTimeout(exit.current);
    exit.current = undefined;
  }
  function leave() {
    if (!exit.current) return;
    endExit();
    // A refused window never appears, and would keep the next one from being asked for.
    setIsAppearing(false);
    returnFocus.current?.();
    latest.current?.();
  }

  // biome-ignore lint/correctness/useExhaustiveDependencies: `leave` reads what it needs when it is called
  useEffect(() => {
    if (!isNeeded) return;
    endExit();
    return () => {
      // On Android the window goes with the view that it belongs to. The others tell.
      exit.current = setTimeout(leave, Platform.OS === 'android' ? 0 : LONGEST_EXIT);
    };
  }, [isNeeded]);

  // An unmounted view takes its window along everywhere, and can tell nobody.
  // biome-ignore lint/correctness/useExhaustiveDependencies: only when the dialog is unmounted
  useEffect(() => () => void setTimeout(leave), []);

  useLayoutEffect(() => {
    // Told to take away a window that is still coming, iOS would leave it over the app, invisible.
    if (open && Platform.OS === 'ios') setIsAppearing(true);
  }, [open]);

  return {
    settings: {
      visible: isNeeded || isAppearing,
      onShow: () => setIsAppearing(false),
      onDismiss: leave,
    },
    countInner,
  };
}
