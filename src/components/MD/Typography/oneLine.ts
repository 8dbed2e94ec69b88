import { Platform, StyleSheet, type TextStyle } from 'react-native';

const sizes = { minWidth: 0, minHeight: 0 } as const;
/** Browsers cut off whatever stands out of a single line, as the accents of capitals do. In px. */
const withAccents: object = { ...sizes, overflow: 'clip', overflowClipMargin: 2 };

/** For a text that may take one line. */
export const oneLine: TextStyle | undefined =
  Platform.OS === 'web' ? StyleSheet.create({ text: withAccents }).text : undefined;
