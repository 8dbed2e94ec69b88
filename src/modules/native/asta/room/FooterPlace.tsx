import { type ReactNode, useEffect, useState } from 'react';
import { Keyboard, TextInput } from 'react-native';
import { KeyboardRoom } from '@/platform/keyboardRoom';

/**
 * Lifts its content above the keyboard, but only for its own fields: for those in the tabs the sheet makes room
 * itself.
 */
export function FooterPlace({ children }: { children: ReactNode }) {
  const [hasFocus, setHasFocus] = useState(false);
  // A field that is taken away never tells that it was left. Android's back key leaves the focus where it is: the next
  // tap on the field brings the keyboard back without a word.
  useEffect(() => {
    const listener = Keyboard.addListener('keyboardDidHide', () => {
      if (!TextInput.State.currentlyFocusedInput()) setHasFocus(false);
    });
    return () => listener.remove();
  }, []);
  return (
    <KeyboardRoom enabled={hasFocus} onFocus={() => setHasFocus(true)} onBlur={() => setHasFocus(false)}>
      {children}
    </KeyboardRoom>
  );
}
