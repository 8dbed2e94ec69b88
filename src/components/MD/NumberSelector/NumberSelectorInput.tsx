import { useRef } from 'react';
import { Platform, StyleSheet } from 'react-native';
import { SheetTextInput } from '@/platform/sheetTextInput';
import { TextField } from '../TextField/TextField';
import { theme } from '../theme/theme';
import { type Bounds, readAmount, withinBounds } from './typedAmount';

interface NumberSelectorInputProps extends Bounds {
  /** The value when the entry opens is what an emptied entry goes back to. */
  amount?: number;
  setAmount: (amount: number) => void;
  prov: string;
  setProv: (text: string) => void;
  setInputActive: (active: boolean) => void;
  /** The entry stands in a bottom sheet, which has to move with the keyboard; a typed 0 then counts as nothing. */
  bottomModal?: boolean;
  editTestID?: string;
  label?: string;
}

export function NumberSelectorInput({
  amount,
  min,
  max,
  setAmount,
  prov,
  setProv,
  setInputActive,
  bottomModal = false,
  editTestID,
  label,
}: NumberSelectorInputProps) {
  const openedWith = useRef(amount);
  const bounds = { min, max };

  function read(text: string) {
    const typed = readAmount(text);
    return bottomModal && typed === 0 ? undefined : typed;
  }
  function type(text: string) {
    const typed = read(text);
    if (typed !== undefined && withinBounds(typed, bounds) === typed) setAmount(typed);
    setProv(text);
  }
  function commit() {
    const chosen = read(prov) ?? openedWith.current ?? min;
    if (chosen !== undefined) setAmount(withinBounds(chosen, bounds));
    setInputActive(false);
    setProv('');
  }

  if (bottomModal) {
    return (
      <SheetTextInput
        autoFocus
        selectTextOnFocus
        keyboardType="numeric"
        allowFontScaling={false}
        aria-label={label}
        testID={editTestID}
        value={prov}
        onChangeText={type}
        onBlur={commit}
        style={styles.sheetEntry}
      />
    );
  }
  return (
    <TextField
      autoFocus
      variant="standard"
      size="medium"
      margin="none"
      height={30}
      fontSize={theme.typography.size['2xl']}
      textAlign="center"
      inputProps={{ type: 'number' }}
      aria-label={label}
      testID={editTestID}
      value={prov}
      onChange={({ value }) => type(value)}
      onBlur={commit}
      fullWidth
      sx={{ paddingLeft: 0, paddingRight: 0 }}
    />
  );
}

const styles = StyleSheet.create({
  sheetEntry: {
    /** Else a browser's entry would cover the buttons beside it. */
    width: '100%',
    height: 45,
    textAlign: 'center',
    fontSize: theme.typography.size[Platform.OS === 'android' ? 'sm' : 'xl'],
    color: theme.palette.text.primary,
  },
});
