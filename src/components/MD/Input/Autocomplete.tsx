/*
 * Draws a field or a button for a picked item and opens one of two pickers: its own SearchWindow,
 * held open by local state, or the app-wide player picker, asked for through `usePlayerPicker`.
 * The control never stores the pick. Each choice goes out through `onChange`, and the field
 * changes when the caller passes a new `value`. The own list reports null and the item, the
 * app-wide picker an event record and the item, and the cross null twice.
 */
import { deepEqual } from 'fast-equals';
import { type Ref, useImperativeHandle, useState } from 'react';
import { View as PlatformView, Pressable, StyleSheet } from 'react-native';
import { touchRoom } from '@/platform/touchRoom';
import { Button, type ButtonProps } from '../Button/Button';
import type { ButtonStyle } from '../Button/buttonLook';
import type { KitStyle } from '../styles/KitStyle';
import type { FieldStyle } from '../TextField/fieldLook';
import { TextField, type TextFieldProps } from '../TextField/TextField';
import type { ColorName } from '../theme/palette';
import { ClearMark } from './ClearMark';
import { fieldFill } from './fieldFill';
import { type SearchFieldProps, SearchWindow } from './SearchWindow';
import { type PlayerPickerProps, usePlayerPicker } from './usePlayerPicker';

export interface InputHandle {
  /** Opens the app-wide player picker. */
  openModal: () => void;
}

type SharedFieldProps = Pick<
  TextFieldProps,
  | 'size'
  | 'fontSize'
  | 'label'
  | 'icon'
  | 'endIcon'
  | 'borderRadius'
  | 'borderColor'
  | 'variant'
  | 'margin'
  | 'textAlign'
>;

export interface AutocompleteProps<Item> extends PlayerPickerProps<Item>, SearchFieldProps, SharedFieldProps {
  ref?: Ref<InputHandle>;
  /** The member by which the own list compares an item with the value. */
  valueLabel?: keyof Item;
  /**
   * Shown while nothing is picked, and then also part of the name that screen readers hear.
   */
  placeholder?: string;
  backgroundColor?: ColorName;
  /** In px; the control is that wide. */
  minWidth?: number;
  disabled?: boolean;
  /** Shows a cross that takes the picked item away. */
  cancelButtonVisible?: boolean;
  /** Picks through the app-wide player picker in place of the own list. */
  isCardTableModal?: boolean;
  /** A button, which always opens the app-wide player picker. */
  buttonVersion?: boolean;
  uppercase?: boolean;
  justify?: ButtonProps['justify'];
  /** Shows nothing: the picker is opened through the reference. */
  hideInput?: boolean;
  inputStyle?: KitStyle<FieldStyle & ButtonStyle>;
  sx?: KitStyle<FieldStyle & ButtonStyle>;
}

/** Shows what is picked, and lets the person pick from a list when it is pressed. */
export function Autocomplete<Item>(props: AutocompleteProps<Item>) {
  const { value, options, optionLabel, valueLabel, onChange, placeholder = '', disabled = false } = props;
  const { size = 'medium', minWidth = 100, label, testID } = props;
  const [listOpen, setListOpen] = useState(false);
  const openPicker = usePlayerPicker(props);
  // Without a dependency list the handle is renewed after each render, so `openModal` asks with
  // the newest properties.
  useImperativeHandle(props.ref, () => ({ openModal: openPicker }));
  // Must stay below the hooks, which have to run on every render. A hidden control thus still
  // fills its reference.
  if (props.hideInput) return null;

  const widthStyle = { width: props.fullWidth ? ('100%' as const) : minWidth };
  // An item without the label member stands for itself. With `optionLabel` "name", { name: "Corsi"
  // } gives "Corsi", the plain text "uno" gives "uno", and a record without a name gives an empty
  // text.
  const labelOf = (item: unknown) => textOf(memberOf(item, optionLabel) ?? item);
  // With `valueLabel` "player_id" a value of 9 matches the record whose `player_id` is 9. Without
  // a `valueLabel` whole items are compared, by content.
  const keyOf = (item: unknown) => memberOf(item, valueLabel) ?? item;
  const shown = labelOf(value);
  // Asks for the label member itself, without the fallback of `labelOf`, so the cross belongs to
  // picked records and not to plain texts or numbers.
  const clearable = props.cancelButtonVisible && !disabled && textOf(memberOf(value, optionLabel)) !== '';

  function pick(item: Item) {
    setListOpen(false);
    onChange?.(null, item);
  }
  // The caption is the placeholder, whatever is picked, and `isCardTableModal` plays no part here.
  if (props.buttonVersion) {
    return (
      <PlatformView testID={testID} style={widthStyle}>
        <Button
          color="light"
          size={size}
          fullWidth={props.fullWidth}
          uppercase={props.uppercase}
          justify={props.justify}
          startIcon={glyphOf(props.icon)}
          endIcon={glyphOf(props.endIcon)}
          disabled={disabled}
          style={props.inputStyle}
          sx={props.sx}
          testID={testID ? `${testID}-aut-btn` : 'auto-btn'}
          onClick={openPicker}
        >
          {placeholder}
        </Button>
      </PlatformView>
    );
  }
  // The Pressable takes the press for the field inside it. The cross is its sibling, drawn later
  // and so on top, which keeps a press on it from opening a picker too; the empty `clearRoom`
  // holds the place of the end icon under it.
  return (
    <PlatformView style={[widthStyle, disabled && styles.disabled]}>
      <Pressable
        role="button"
        aria-haspopup="dialog"
        aria-label={[label, shown || placeholder].filter(Boolean).join(', ')}
        testID={testID}
        disabled={disabled}
        onPress={props.isCardTableModal ? openPicker : () => setListOpen(true)}
        {...touchRoom(40)}
      >
        <TextField
          disabled
          value={shown}
          placeholder={placeholder}
          label={label}
          size={size}
          variant={props.variant}
          margin={props.margin ?? 'none'}
          fontSize={props.fontSize}
          borderColor={props.borderColor}
          borderRadius={props.borderRadius}
          icon={props.icon}
          endIcon={clearable ? <PlatformView style={styles.clearRoom} /> : props.endIcon}
          fullWidth={props.fullWidth}
          textAlign={props.textAlign}
          color={fieldFill(props.backgroundColor)}
          style={props.inputStyle}
          sx={props.sx}
        />
      </Pressable>
      {clearable ? (
        <ClearMark
          top={label ? CAPTION_HEIGHT : 0}
          fontSize={size === 'medium' ? 12 : size === 'small' ? 10 : 14}
          onPress={() => onChange?.(null, null)}
          testID={testID && `${testID}-x-btn`}
        />
      ) : null}
      {listOpen ? (
        <SearchWindow
          {...props}
          options={options ?? []}
          labelOf={labelOf}
          isChosen={(item) => deepEqual(keyOf(item), keyOf(value))}
          onPick={pick}
          onClose={() => setListOpen(false)}
        />
      ) : null}
    </PlatformView>
  );
}

/**
 * Button gets glyph names only; an icon given in another form is left out.
 */
const glyphOf = (icon: TextFieldProps['icon']) => (typeof icon === 'string' ? icon : undefined);

/**
 * Undefined for whatever has no members and for an unset name, so that callers can fall back with
 * `??`.
 */
function memberOf(item: unknown, name: PropertyKey | undefined): unknown {
  // The check for null is needed because its `typeof` is "object" too.
  if (typeof item !== 'object' || item === null || name === undefined) return undefined;
  return item[name as keyof typeof item];
}

/**
 * Zero becomes "0"; null, undefined and records become an empty text, which counts as nothing
 * picked.
 */
const textOf = (value: unknown) =>
  typeof value === 'string' || typeof value === 'number' ? String(value) : '';

/** With the gap under it, in px. */
const CAPTION_HEIGHT = 19;

const styles = StyleSheet.create({
  disabled: { opacity: 0.5 },
  clearRoom: { width: 16 },
});
