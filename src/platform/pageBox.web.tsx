import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { useEffect, useLayoutEffect, useRef } from 'react';
import { Keyboard } from 'react-native';
import { leaveFocus } from './leaveFocus.web';
import type { PageBoxProps } from './pageBox';

/**
 * A covered page keeps its layout, so that its lists are where they were when it comes back. Until then it is neither
 * drawn nor within reach. A page that opens takes the focus, unless something in it has it by then.
 */
export function PageBox({ isOpen, title, children }: PageBoxProps) {
  const box = useRef<HTMLElement>(null);
  const returnFocus = useRef<() => void>(undefined);
  useLayoutEffect(() => {
    if (isOpen) return;
    // A field that gets the focus back would bring up the keyboard.
    Keyboard.dismiss();
    returnFocus.current = leaveFocus();
  }, [isOpen]);
  useEffect(() => {
    if (!isOpen) return;
    returnFocus.current?.();
    if (document.activeElement === document.body) box.current?.focus({ preventScroll: true });
  }, [isOpen]);
  return (
    <main ref={box} aria-label={title} tabIndex={-1} inert={!isOpen} style={isOpen ? open : covered}>
      {children}
    </main>
  );
}

/** The stack would take the layout from whatever lies below a page through which nothing can be seen. */
export const pageBoxOptions: NativeStackNavigationOptions = { presentation: 'transparentModal' };

const open = {
  position: 'absolute',
  inset: 0,
  display: 'flex',
  flexDirection: 'column',
  outline: 'none',
} as const;

/** Older browsers know only the first of the two, and go on measuring what they do not draw. */
const covered = { ...open, visibility: 'hidden', contentVisibility: 'hidden' } as const;
