import { type ReactNode, useState } from 'react';
import { KeyboardAvoidingView } from 'react-native';

/**
 * Lifts its content above the keyboard, but only for its own fields: for those in the tabs the sheet makes room
 * itself.
 */
export function FooterPlace({ children }: { children: ReactNode }) {
  const [hasFocus, setHasFocus] = useState(false);
  return (
    <KeyboardAvoidingView
      behavior="padding"
      enabled={hasFocus}
      onFocus={() => setHasFocus(true)}
      onBlur={() => setHasFocus(false)}
    >
      {children}
    </KeyboardAvoidingView>
  );
}
