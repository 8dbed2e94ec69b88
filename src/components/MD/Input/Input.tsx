/*
 * Passes the properties on to a text field, Select, NumberSelector or Autocomplete, chosen by
 * `type`. The first three go through small adapters that set the kit's defaults and translate
 * names, while Autocomplete takes them as they are. What `onChange` receives differs from kind to
 * kind, so the union ties each handler to its `type`.
 */
import { NumberSelector, type NumberSelectorProps } from '../NumberSelector/NumberSelector';
import { Select, type SelectProps } from '../Select/Select';
import type { KitStyle } from '../styles/KitStyle';
import type { FieldStyle } from '../TextField/fieldLook';
import { TextField, type TextFieldProps } from '../TextField/TextField';
import type { ColorName } from '../theme/palette';
import { theme } from '../theme/theme';
import { Autocomplete, type AutocompleteProps } from './Autocomplete';
import { fieldFill } from './fieldFill';

interface TextProps extends Omit<TextFieldProps, 'color'> {
  backgroundColor?: ColorName;
  inputStyle?: KitStyle<FieldStyle>;
}

/**
 * The members left out are set by `AmountInput` itself, from `disabled` and `testID`.
 */
interface AmountProps
  extends Omit<NumberSelectorProps, 'isActive' | 'addIconTestID' | 'removeIconTestID' | 'editTestID'> {
  disabled?: boolean;
  testID?: string;
}

export type InputProps<Item = unknown, Field extends keyof Item = never> =
  | ({ type?: 'input' } & TextProps)
  | ({ type: 'select' } & SelectProps<Item, Field>)
  | ({ type: 'amount' } & AmountProps)
  | ({ type: 'autocomplete' } & AutocompleteProps<Item>);

/** The kit's one entry control; its `type` says what it is. */
export function Input<Item, Field extends keyof Item = never>(props: InputProps<Item, Field>) {
  switch (props.type) {
    case 'select':
      return <SelectInput {...props} />;
    case 'amount':
      return <AmountInput {...props} />;
    case 'autocomplete':
      return <Autocomplete {...props} />;
    // A missing `type` ends here too, and so means a text field.
    default:
      return <TextInput {...props} />;
  }
}

/**
 * Size and margin stand before `field` and are mere defaults; fill and style come after it. Of the
 * styles, `inputStyle` is last and wins over `style`.
 */
function TextInput({ backgroundColor, inputStyle, style, ...field }: TextProps) {
  return (
    <TextField
      size="medium"
      margin="none"
      {...field}
      color={fieldFill(backgroundColor)}
      style={[style, inputStyle]}
    />
  );
}

/** A hint has no place in the frame, but it says to screen readers what is chosen. */
function SelectInput<Item, Field extends keyof Item = never>({
  placeholder,
  ...select
}: SelectProps<Item, Field>) {
  // All three are defaults that the caller can replace, the name for screen readers included.
  return (
    <Select
      minWidth={100}
      backgroundColor={theme.palette.background.input}
      aria-label={placeholder}
      {...select}
    />
  );
}

/**
 * With `testID` "it" the parts are "it-add", "it-remove" and "it-edit"; without one they get fixed
 * names, shared by all such controls on a screen.
 */
function AmountInput({ disabled = false, testID, ...stepper }: AmountProps) {
  return (
    <NumberSelector
      {...stepper}
      isActive={!disabled}
      addIconTestID={testID ? `${testID}-add` : 'add-NS'}
      removeIconTestID={testID ? `${testID}-remove` : 'remove-NS'}
      editTestID={testID ? `${testID}-edit` : 'edit-NS'}
    />
  );
}
