import { BottomSheetTextInput, useBottomSheetInternal } from '@gorhom/bottom-sheet';
import { TextInput, type TextInputProps } from 'react-native';

/** A text input that moves the bottom sheet around it, if there is one, clear of the keyboard. */
export function SheetTextInput(props: TextInputProps) {
  const isInSheet = useBottomSheetInternal(true) !== null;
  return isInSheet ? <BottomSheetTextInput {...props} /> : <TextInput {...props} />;
}
