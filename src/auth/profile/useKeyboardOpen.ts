import { useEffect, useState } from 'react';
import { Keyboard } from 'react-native';

export function useKeyboardOpen() {
  const [open, setOpen] = useState(() => Keyboard.isVisible());
  useEffect(() => {
    const listeners = [
      Keyboard.addListener('keyboardDidShow', () => setOpen(true)),
      Keyboard.addListener('keyboardDidHide', () => setOpen(false)),
    ];
    return () => {
      for (const listener of listeners) listener.remove();
    };
  }, []);
  return open;
}
