import { TextInput } from 'react-native';

/** Whether the person is in a text field. */
export const isTyping = (): boolean => Boolean(TextInput.State.currentlyFocusedInput());
