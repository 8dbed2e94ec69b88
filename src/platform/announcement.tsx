import { useEffect } from 'react';
import { AccessibilityInfo } from 'react-native';

/** Unseen: screen readers say the text whenever it changes. */
export function Announcement({ text }: { text: string }) {
  useEffect(() => {
    if (text) AccessibilityInfo.announceForAccessibility(text);
  }, [text]);
  return null;
}

/** What the app has to say beside what the person does: it waits until the control that he pressed has been read out. */
export function Notice({ text }: { text: string }) {
  useEffect(() => {
    if (text) AccessibilityInfo.announceForAccessibilityWithOptions(text, { queue: true });
  }, [text]);
  return null;
}
