import { deepEqual } from 'fast-equals';
import { useState } from 'react';
import { Pressable, StyleSheet, type ViewStyle } from 'react-native';
import { touchRoom } from '@/platform/touchRoom';
import { Icon } from '../Icon/Icon';
import { NameLine } from '../NameLine/NameLine';
import type { KitStyle } from '../styles/KitStyle';
import { mergeObjects } from '../styles/mergeObjects';
import { scaleStyle } from '../styles/processStyle';
import { type ColorName, mainColor } from '../theme/palette';
import { theme } from '../theme/theme';
import { OptionsWindow } from './OptionsWindow';

/** What is reported of a pick: one field of the item, or the item. */
type Picked<Item, Field extends keyof Item> = [Field] extends [never] ? Item : Item[Field];

export interface SelectProps<Item, Field extends keyof Item = never> {
  options?: readonly Item[] | null;
  /** The field that is shown; without it the items are texts. */
  optionLabel?: keyof Item;
  /** The field that is the value; without it the item is. */
  valueLabel?: Field;
  value?: Picked<Item, Field> | null;
  onChange?: (event: { target: { value: Picked<Item, Field> } }, value: Picked<Item, Field>) => void;
  /** Shown while nothing is picked. */
  placeholder?: string;
  disabled?: boolean;
  size?: keyof typeof sizes;
  minWidth?: number;
  fullWidth?: boolean;
  backgroundColor?: ColorName;
  borderColor?: string;
  /** In units of 4 px. */
  borderRadius?: number;
  sx?: KitStyle<ViewStyle>;
  testID?: string;
  'aria-label'?: string;
}

const sizes = {
  xSmall: { height: 25, paddingVertical: 6, paddingHorizontal: 14 },
  small: { height: 36, paddingVertical: 6, paddingHorizontal: 14 },
  medium: { height: 40, paddingVertical: 10.5, paddingHorizontal: 14 },
  large: { height: 47, paddingVertical: 14, paddingHorizontal: 14 },
};

export function Select<Item, Field extends keyof Item = never>({
  options,
  optionLabel,
  valueLabel,
  value,
  onChange,
  placeholder,
  disabled = false,
  size = 'medium',
  minWidth,
  fullWidth,
  backgroundColor = 'black',
  borderColor = theme.palette.inputBorderColor,
  borderRadius = theme.borders.borderRadius.input,
  sx,
  testID,
  'aria-label': label,
}: SelectProps<Item, Field>) {
  const [open, setOpen] = useState(false);
  const items = options ?? [];
  const labelOf = (item: Item) => String((optionLabel ? item[optionLabel] : item) ?? '');
  const pickedOf = (item: Item) =>
    (valueLabel === undefined ? item : item[valueLabel]) as Picked<Item, Field>;
  const isChosen = (item: Item) => value !== undefined && deepEqual(pickedOf(item), value);
  const chosen = items.find(isChosen);
  const shown = chosen === undefined ? placeholder : labelOf(chosen);

  function pick(item: Item) {
    const picked = pickedOf(item);
    setOpen(false);
    onChange?.({ target: { value: picked } }, picked);
  }
  return (
    <>
      <Pressable
        role="button"
        aria-haspopup="dialog"
        aria-expanded={open}
        aria-label={[label, shown].filter(Boolean).join(', ')}
        testID={testID}
        disabled={disabled}
        onPress={() => setOpen(true)}
        {...touchRoom(sizes[size].height)}
        style={[
          styles.frame,
          sizes[size],
          {
            minWidth,
            borderColor,
            borderRadius: borderRadius * 4,
            backgroundColor: mainColor(theme.palette, backgroundColor),
          },
          fullWidth && styles.fullWidth,
          disabled && styles.disabled,
          scaleStyle(mergeObjects(StyleSheet.flatten(sx))),
          open && styles.open,
        ]}
      >
        <NameLine fontSize="md" color={chosen === undefined ? 'textSecondary' : 'white'} sx={styles.text}>
          {shown ?? ''}
        </NameLine>
        <Icon name="expand_more" fontSize={18} color={theme.palette.text.secondary} />
      </Pressable>
      {open ? (
        <OptionsWindow
          options={items}
          labelOf={labelOf}
          isChosen={isChosen}
          onPick={pick}
          onClose={() => setOpen(false)}
          aria-label={label ?? placeholder}
        />
      ) : null}
    </>
  );
}

const styles = StyleSheet.create({
  frame: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    borderWidth: 1,
  },
  fullWidth: { flex: 1 },
  disabled: { opacity: 0.5 },
  open: { borderColor: theme.palette.info.main, borderWidth: 1 },
  /** `flex: 1` would leave it no width on phones, in a frame that is only as wide as its content. */
  text: { flexGrow: 1, flexShrink: 1 },
});
