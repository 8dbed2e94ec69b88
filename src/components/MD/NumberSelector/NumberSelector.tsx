import { memo, useState } from 'react';
import { Platform, View as PlatformView, Pressable, StyleSheet } from 'react-native';
import { touchRoom } from '@/platform/touchRoom';
import { rgba } from '../colors/shades';
import { compare } from '../compare';
import { Typography } from '../Typography/Typography';
import { theme } from '../theme/theme';
import { changeAmount } from './changeAmount';
import { NumberSelectorInput } from './NumberSelectorInput';
import { StepButton } from './StepButton';
import { type Bounds, readAmount, withinBounds } from './typedAmount';

export interface NumberSelectorProps extends Bounds {
  value?: number;
  /** An emptied entry goes back to the amount that it opened with, but to no less than this. */
  least?: number;
  /** Receives numbers within the bounds only, or also typed ones outside them with `keepsTyped`. */
  onChange?: (amount: number) => void;
  step?: number;
  isActive?: boolean;
  /** The text being typed, for callers that read it; the control keeps it for the others. */
  prov?: string;
  setProv?: (text: string) => void;
  /** Whether a press on the number lets the person type one. */
  manuallySelectNumber?: boolean;
  /** The bounds hold for the buttons alone: the caller tells what is wrong with a number that was typed. */
  keepsTyped?: boolean;
  /** The control stands in a bottom sheet. */
  bottomModal?: boolean;
  preAppend?: string;
  append?: string;
  fullwidth?: boolean;
  maxWidth?: number;
  minWidth?: number;
  noBackground?: boolean;
  error?: boolean;
  /** Called with false before each step. */
  setError?: (error: false) => void;
  addIconTestID?: string;
  removeIconTestID?: string;
  editTestID?: string;
  /** What is counted, for whoever does not see it. */
  'aria-label'?: string;
}

/** Screen readers say them in the person's own language. */
const signs = { add: '+', remove: '−' };

/** Browsers name the stepper as a group, and its parts by what they show; phones know no groups. */
const isGroup = Platform.OS === 'web';

export const NumberSelector = memo(function NumberSelector({
  value,
  least,
  onChange = () => {},
  min,
  max,
  step = 1,
  isActive = true,
  prov,
  setProv,
  manuallySelectNumber = true,
  keepsTyped = false,
  bottomModal,
  preAppend = '',
  append = '',
  fullwidth = false,
  maxWidth = 200,
  minWidth,
  noBackground = false,
  error = false,
  setError,
  addIconTestID,
  removeIconTestID,
  editTestID,
  'aria-label': label,
}: NumberSelectorProps) {
  const [opened, setOpened] = useState(false);
  const [ownText, setOwnText] = useState('');
  const typing = opened && isActive && manuallySelectNumber;
  const text = prov ?? ownText;
  const typed = typing ? readAmount(text) : undefined;

  function setText(next: string) {
    setOwnText(next);
    setProv?.(next);
  }
  function move(direction: 'add' | 'remove') {
    setError?.(false);
    const from = withinBounds(typed ?? value ?? 0, { min, max });
    setOpened(false);
    changeAmount(direction, from, step, (amount) => onChange(withinBounds(amount, { min, max })));
  }

  if (opened && !isActive) setOpened(false);

  const spoken = (part: string) => (label && !isGroup ? `${label} ${part}` : undefined);
  const atMin = min !== undefined && value !== undefined && value <= min;
  const atMax = max !== undefined && value !== undefined && value >= max;
  return (
    <PlatformView
      {...(isGroup && label && { role: 'group', 'aria-label': label })}
      style={[
        styles.bar,
        fullwidth ? styles.wide : { maxWidth },
        { minWidth },
        noBackground && styles.bare,
        error && styles.wrong,
      ]}
    >
      <StepButton
        direction="remove"
        label={spoken(signs.remove) ?? signs.remove}
        disabled={!isActive || atMin}
        dimmed={min !== undefined && typed !== undefined && typed <= min}
        onPress={() => move('remove')}
        testID={removeIconTestID}
      />
      <Pressable
        disabled={!isActive || !manuallySelectNumber}
        onPress={typing ? undefined : () => setOpened(true)}
        tabIndex={typing ? -1 : undefined}
        accessible={!typing}
        role={typing ? 'none' : 'button'}
        aria-label={typing ? undefined : spoken(`${preAppend}${value ?? ''}${append}`)}
        {...touchRoom(36)}
        style={[styles.middle, { gap: append ? 0 : 4 }]}
      >
        {preAppend ? (
          <Typography fontSize="lg" weight={600} color="textSecondary">
            {preAppend}
          </Typography>
        ) : null}
        <PlatformView style={[styles.number, typing && styles.entry]}>
          {typing ? (
            <NumberSelectorInput
              amount={value}
              least={least}
              {...(keepsTyped ? null : { min, max })}
              setAmount={onChange}
              prov={text}
              setProv={setText}
              setInputActive={setOpened}
              bottomModal={bottomModal}
              editTestID={editTestID}
              label={label}
            />
          ) : (
            <Typography fontSize="xl" weight={600}>
              {value}
            </Typography>
          )}
        </PlatformView>
        {append ? (
          <Typography fontSize="lg" weight={600}>
            {append}
          </Typography>
        ) : null}
      </Pressable>
      <StepButton
        direction="add"
        label={spoken(signs.add) ?? signs.add}
        disabled={!isActive || atMax}
        dimmed={max !== undefined && typed !== undefined && typed >= max}
        onPress={() => move('add')}
        testID={addIconTestID}
      />
    </PlatformView>
  );
}, compare);

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    padding: 4,
    borderRadius: 16,
    backgroundColor: theme.palette.background.secondary,
  },
  wide: { flex: 1 },
  bare: { backgroundColor: 'transparent' },
  wrong: { backgroundColor: rgba(theme.palette.error.main, 0.4) },
  middle: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', minHeight: 36 },
  number: { minWidth: 45, alignItems: 'center' },
  entry: { flexShrink: 1, width: 90 },
});
