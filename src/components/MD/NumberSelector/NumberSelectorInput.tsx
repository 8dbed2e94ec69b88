import { useEffect, useEffectEvent, useState } from 'react';
import { Platform, StyleSheet } from 'react-native';
import { SheetTextInput } from '@/platform/sheetTextInput';
import { TextField } from '../TextField/TextField';
import { theme } from '../theme/theme';
import { type Bounds, readAmount, withinBounds } from './typedAmount';

interface NumberSelectorInputProps extends Bounds {
  amount?: number;
  /** An emptied entry goes back to the amount that it opened with, but to no less than this. */
  least?: number;
  setAmount: (amount: number) => void;
  prov: string;
  setProv: (text: string) => void;
  setInputActive: (active: boolean) => void;
  /** The entry stands in a bottom sheet, which has to move with the keyboard; a typed 0 then counts as nothing. */
  bottomModal?: boolean;
  editTestID?: string;
  label?: string;
}

/**
 * Opens empty, since iPhones select nothing in a field that takes the focus by itself. Each key reports the number as it
 * counts: phones leave a field after the press on a button, and never leave one that is taken away.
 */
export function NumberSelectorInput({
  amount,
  least = -Infinity,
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
  const [openedWith] = useState(amount);
  const forgetText = useEffectEvent(() => setProv(''));
  useEffect(() => () => forgetText(), []);

  function read(text: string) {
    const typed = readAmount(text);
    return bottomModal && typed === 0 ? undefined : typed;
  }
  function type(text: string) {
    const emptied = openedWith === undefined ? min : Math.max(openedWith, least);
    const chosen = read(text) ?? emptied;
    if (chosen !== undefined) setAmount(withinBounds(chosen, { min, max }));
    setProv(text);
  }
  const leave = () => setInputActive(false);

  if (bottomModal) {
    return (
      <SheetTextInput
        autoFocus
        keyboardType="numeric"
        allowFontScaling={false}
        aria-label={label}
        testID={editTestID}
        value={prov}
        placeholder={String(amount ?? '')}
        onChangeText={type}
        onBlur={leave}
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
      placeholder={String(amount ?? '')}
      onChange={({ value }) => type(value)}
      onBlur={leave}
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
