/*
 * Draws a text entry, or plain text when disabled, in a frame with an optional caption, icons,
 * error and spinner. TextField holds just the focus flag and gives it to fieldLook, which returns
 * one style for the frame and one for the text; Entry reports focus changes back, so the look is
 * worked out again. The text stays with the caller: an edit goes out through onChange and has to
 * come back as value. Props that neither the look nor the field claims are meant for the
 * platform's TextInput.
 */
import { type ReactElement, type Ref, useRef, useState } from 'react';
import {
  View as PlatformView,
  Pressable,
  StyleSheet,
  Text,
  TextInput,
  type TextInputProps,
  type TextStyle,
} from 'react-native';
import { CircularProgress } from '../CircularProgress/CircularProgress';
import { alpha } from '../colors/shades';
import { type GlyphName, Icon } from '../Icon/Icon';
import { passedOn } from '../styles/passedOn';
import { Typography } from '../Typography/Typography';
import { theme } from '../theme/theme';
import { type FieldLookProps, fieldLook, fieldLookNames } from './fieldLook';

/** What a field reports: the text, also in the place where a browser's event has it. */
export interface TextChange {
  target: { value: string };
  value: string;
}

interface FieldBehaviourProps {
  value?: string | number | null;
  onChange?: (change: TextChange) => void;
  /**
   * Names the entry for screen readers too; without it the placeholder does.
   */
  label?: string;
  icon?: GlyphName | ReactElement;
  endIcon?: GlyphName | ReactElement;
  /** False lets icons and text touch. */
  iconSpacing?: boolean;
  flex1?: boolean;
  /** Shows the value as plain text. */
  disabled?: boolean;
  /** Selects the whole text too, but not on iPhones. */
  autoFocus?: boolean;
  /**
   * Picks the numeric keyboard and nothing more: the reported value is still a string, and its
   * characters are not checked.
   */
  inputProps?: { type?: 'number' };
  /** Called when the person leaves the field, after `onBlur`. */
  onEndTyping?: TextInputProps['onBlur'];
  /** Called with null when the field gains focus. */
  setError?: (error: null) => void;
  /**
   * Lays a spinner over the right end; the field can still be edited meanwhile.
   */
  loading?: boolean;
}

/**
 * The field's own names are taken out of the platform's props, so that value may be a number and
 * onChange may have its own signature without a clash of types.
 */
type PassedOnProps = Omit<TextInputProps, keyof FieldLookProps | keyof FieldBehaviourProps>;
export type TextFieldProps = FieldLookProps & FieldBehaviourProps & PassedOnProps;

/**
 * The type demands an entry for each own prop, so one added to either interface but not named here
 * fails to compile. Entry gives this table to passedOn together with the props.
 */
const ownNames: Readonly<Record<keyof FieldLookProps | keyof FieldBehaviourProps, true>> = {
  ...fieldLookNames,
  value: true,
  onChange: true,
  label: true,
  icon: true,
  endIcon: true,
  iconSpacing: true,
  flex1: true,
  disabled: true,
  autoFocus: true,
  inputProps: true,
  onEndTyping: true,
  setError: true,
  loading: true,
};

export function TextField(props: TextFieldProps) {
  const { label, icon, endIcon, iconSpacing = true, disabled, error, size } = props;
  const [focused, setFocused] = useState(false);
  // Lets a press on the icons or the padding focus the entry. It stays null while the field is
  // disabled, as no TextInput is drawn then.
  const input = useRef<TextInput>(null);
  const look = fieldLook(theme.palette, props, focused);
  // The look stands last, so that a caller's style or sx can beat the row and gap rules.
  const frameStyle = [(icon || endIcon) && styles.row, iconSpacing && styles.spaced, look.frame];

  // Both kinds of frame hold the same content. The error and the spinner are positioned
  // absolutely, so the field keeps its size when they come and go.
  const content = (
    <>
      <FieldIcon icon={icon} size={size} />
      {disabled ? (
        <PlainText field={props} style={look.input} />
      ) : (
        <Entry field={props} input={input} style={look.input} onFocusChange={setFocused} />
      )}
      <FieldIcon icon={endIcon} size={size} />
      {error ? (
        <Typography noWrap fontSize="xs" color={theme.palette.error.focus} role="alert" sx={styles.error}>
          {error}
        </Typography>
      ) : null}
      {props.loading ? (
        <PlatformView style={styles.spinner}>
          <CircularProgress size={20} />
        </PlatformView>
      ) : null}
    </>
  );
  return (
    <PlatformView
      style={[label && styles.captioned, props.flex1 && styles.flex1, props.fullWidth && styles.fullWidth]}
    >
      {label ? (
        <Typography variant="h8" weight={400} style={{ marginLeft: 1 }}>
          {label}
        </Typography>
      ) : null}
      {disabled ? (
        // Nothing pressable, so that a press reaches whatever the field stands in.
        <PlatformView style={frameStyle}>{content}</PlatformView>
      ) : (
        <Pressable accessible={false} tabIndex={-1} onPress={() => input.current?.focus()} style={frameStyle}>
          {content}
        </Pressable>
      )}
    </PlatformView>
  );
}

/** iPhones write ’, which no search and no other phone would take for the ' of a name. Whoever writes prose may have it. */
const withPlainApostrophes = (text: string, { multiline, secureTextEntry }: TextFieldProps) =>
  multiline || secureTextEntry ? text : text.replace(/[‘’]/g, "'");

/**
 * Tests for null and undefined rather than for truth, so that 0 gives '0' and not an empty field.
 */
const textOf = ({ value }: TextFieldProps) => (value === undefined || value === null ? '' : String(value));

/** On a filled frame a shade of the text's own colour, which is chosen for that ground. */
const hintColor = ({ color }: TextFieldProps, style: TextStyle) =>
  color ? alpha(String(style.color), 0.6) : theme.palette.text.secondary;

interface EntryProps {
  field: TextFieldProps;
  input: Ref<TextInput>;
  style: TextStyle;
  onFocusChange: (focused: boolean) => void;
}

/**
 * The order of the props matters. Those before the spread, such as autoCorrect and keyboardType,
 * are defaults that the caller may replace. Those after it cannot be replaced, so the focus and
 * blur handlers must call the caller's own onFocus and onBlur, which would otherwise be lost.
 */
function Entry({ field, input, style, onFocusChange }: EntryProps) {
  const { onChange, label, placeholder, autoFocus, multiline } = field;
  return (
    <TextInput
      aria-label={label ?? placeholder}
      aria-invalid={Boolean(field.error)}
      allowFontScaling={false}
      autoCorrect={false}
      selectTextOnFocus={autoFocus}
      keyboardType={field.inputProps?.type === 'number' ? 'numeric' : undefined}
      submitBehavior={multiline ? 'newline' : 'blurAndSubmit'}
      placeholderTextColor={hintColor(field, style)}
      {...passedOn<PassedOnProps>(ownNames, field)}
      ref={input}
      autoFocus={autoFocus}
      value={textOf(field)}
      onChangeText={(text) => {
        // Worked out once, so that value and target.value always agree.
        const value = withPlainApostrophes(text, field);
        onChange?.({ target: { value }, value });
      }}
      onFocus={(event) => {
        // The caller's error is cleared before the focus look comes on and before the caller's own
        // handler runs.
        field.setError?.(null);
        onFocusChange(true);
        field.onFocus?.(event);
      }}
      onBlur={(event) => {
        onFocusChange(false);
        field.onBlur?.(event);
        field.onEndTyping?.(event);
      }}
      style={[styles.entry, style, multiline && styles.topAligned]}
    />
  );
}

/**
 * Takes the same text style as the entry, then undoes its fixed height and its growth, so that the
 * wrapper can centre the single line.
 */
function PlainText({ field, style }: { field: TextFieldProps; style: TextStyle }) {
  const text = textOf(field);
  // An empty text shows the placeholder, which needs the hint colour; the text '0' is truthy and
  // keeps the normal one.
  const color = text ? style.color : hintColor(field, style);
  return (
    <PlatformView testID={field.testID} style={styles.plain}>
      <Text numberOfLines={1} allowFontScaling={false} style={[style, styles.plainText, { color }]}>
        {text || field.placeholder}
      </Text>
    </PlatformView>
  );
}

function FieldIcon({ icon, size }: { icon: TextFieldProps['icon']; size: TextFieldProps['size'] }) {
  // An element is returned untouched and keeps its own size and colour; only a glyph name is drawn
  // with the size and colour chosen below.
  if (typeof icon !== 'string') return icon;
  const fontSize = size === 'medium' ? 14 : size === 'small' ? 12 : 18;
  return <Icon name={icon} fontSize={fontSize} color={theme.palette.text.secondary} />;
}

const styles = StyleSheet.create({
  captioned: { gap: 4 },
  flex1: { flex: 1 },
  fullWidth: { width: '100%' },
  row: { flexDirection: 'row', alignItems: 'center' },
  spaced: { gap: 8 },
  /** The frame shows the focus. A browser's entry is some 150 px wide unless it may shrink. */
  entry: { minWidth: 0, flexShrink: 1, outlineStyle: 'solid', outlineWidth: 0 },
  topAligned: { textAlignVertical: 'top' },
  plain: { flexGrow: 1, flexShrink: 1, justifyContent: 'center' },
  plainText: { height: 'auto', flexGrow: 0 },
  error: { position: 'absolute', left: 0, bottom: -14 },
  spinner: { position: 'absolute', right: 10, top: 0, bottom: 0, justifyContent: 'center' },
});
