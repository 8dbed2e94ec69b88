/** The sheet's own input loses the end of an entry in the browser, which has no keyboard to make room for. */
export { TextInput as SheetTextInput } from 'react-native';
