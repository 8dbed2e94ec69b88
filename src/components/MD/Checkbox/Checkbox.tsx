/*
 * Draws a tick box whose state belongs to the parent: a press reports the opposite of the current
 * value through `onChange`, and the tick changes once a new `checked` comes back in. Both branches
 * share the same semantics, look and mark, and differ in whether the box takes presses itself.
 */
import { View as PlatformView, Pressable, StyleSheet } from 'react-native';
import { choiceKeys } from '@/platform/choiceKeys';
import { touchRoom } from '@/platform/touchRoom';
import { rgba } from '../colors/shades';
import { Icon } from '../Icon/Icon';
import { theme } from '../theme/theme';

export interface CheckboxProps {
  /**
   * Read by truthiness, so 0, null and an empty text leave the box clear.
   */
  checked?: unknown;
  /** Without it the box only shows its state, and a press goes to what it stands in. */
  onChange?: (checked: boolean) => void;
  disabled?: boolean;
  /** Of the checked box. */
  highlightColor?: string;
  checkmarkColor?: string;
  boxOutlineColor?: string;
  testID?: string;
  'aria-label'?: string;
}

export function Checkbox({
  checked,
  onChange,
  disabled = false,
  highlightColor = theme.palette.primary.main,
  checkmarkColor = theme.palette.text.strong,
  boxOutlineColor = rgba('white', 0.6),
  testID,
  'aria-label': label,
}: CheckboxProps) {
  const isChecked = Boolean(checked);
  const semantics = {
    role: 'checkbox',
    'aria-checked': isChecked,
    'aria-disabled': disabled,
    'aria-label': label,
    testID,
  } as const;
  // Undefined while unchecked: the background then stays unset and the border falls back to the
  // outline colour.
  const color = isChecked ? highlightColor : undefined;
  const look = [
    styles.box,
    { backgroundColor: color, borderColor: color ?? boxOutlineColor },
    disabled && styles.disabled,
  ];
  const mark = isChecked ? <Icon name="check" fontSize={16} color={checkmarkColor} /> : null;

  // Without a handler or while disabled there is nothing to press. The box is then a stop for
  // screen readers only if it has a label.
  if (!onChange || disabled) {
    return (
      <PlatformView {...semantics} accessible={label !== undefined} style={look}>
        {mark}
      </PlatformView>
    );
  }
  return (
    <Pressable
      {...semantics}
      {...choiceKeys}
      {...touchRoom(SIDE, SIDE)}
      onPress={() => onChange(!isChecked)}
      style={look}
    >
      {mark}
    </Pressable>
  );
}

/** In px. */
const SIDE = 20;

const styles = StyleSheet.create({
  box: {
    width: SIDE,
    height: SIDE,
    borderWidth: 2,
    borderRadius: 5,
    alignItems: 'center',
    justifyContent: 'center',
  },
  disabled: { opacity: 0.5 },
});
