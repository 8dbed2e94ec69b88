import { useEffect } from 'react';
import { AccessibilityInfo } from 'react-native';

/** Unseen: screen readers say the text whenever it changes. */
export function Announcement({ text }: { text: string }) {
  useEffect(() => {
    if (text) AccessibilityInfo.announceForAccessibility(text);
  }, [text]);
  return null;
}
