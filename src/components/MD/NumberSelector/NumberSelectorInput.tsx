import { useEffect, useRef } from 'react';
import { Platform, StyleSheet } from 'react-native';
import { SheetTextInput } from '@/platform/sheetTextInput';
import { TextField } from '../TextField/TextField';
import { theme } from '../theme/theme';
import { type Bounds, readAmount, withinBounds } from './typedAmount';

interface NumberSelectorInputProps extends Bounds {
  /** An emptied entry goes back to no less than this. */
  least?: number;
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
  least,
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
  const kept = useRef(amount);
  const reported = useRef(amount);
  useEffect(() => {
    // Some callers cut what they are told.
    if (Math.trunc(amount ?? 0) !== Math.trunc(reported.current ?? 0)) kept.current = amount;
  }, [amount]);
  const bounds = { min, max };

  function read(text: string) {
    const typed = readAmount(text);
    return bottomModal && typed === 0 ? undefined : typed;
  }
  function report(text: string) {
    const chosen =
      read(text) ?? (kept.current === undefined ? min : Math.max(kept.current, least ?? kept.current));
    if (chosen === undefined) return;
    reported.current = withinBounds(chosen, bounds);
    setAmount(reported.current);
  }
  function type(text: string) {
    report(text);
    setProv(text);
  }
  function commit() {
    report(prov);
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
        placeholder={String(amount ?? '')}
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
      placeholder={String(amount ?? '')}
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
