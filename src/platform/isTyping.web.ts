import { TextInput } from 'react-native';

// Browsers know this older name alone.
export const isTyping = (): boolean => Boolean(TextInput.State.currentlyFocusedField());
