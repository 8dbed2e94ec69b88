/** A text input that moves the bottom sheet around it clear of the keyboard. */
export { BottomSheetTextInput as SheetTextInput } from '@gorhom/bottom-sheet';
