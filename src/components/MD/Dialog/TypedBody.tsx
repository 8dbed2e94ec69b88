/*
 * Chooses a ready-made body by type: a list of choices, an amount field or a note of several
 * lines. It keeps no state, so values come from the caller and changes go straight back to it.
 */
import { Input } from '../Input/Input';
import type { TextChange } from '../TextField/TextField';
import { Typography } from '../Typography/Typography';
import { View } from '../View/View';
import { ChoiceList, type ChoiceListProps } from './ChoiceList';

interface NumberProps {
  inputLabel?: string;
  inputValue?: number;
  onInputChange?: (amount: number) => void;
}

interface NoteProps {
  inputLabel?: string;
  inputValue?: string | null;
  onInputChange?: (change: TextChange) => void;
}

/**
 * The type decides which other props are allowed: onInputChange gets a number with 'input' and a
 * change object with 'multiline'.
 */
export type TypedBodyProps<Element> =
  | { type?: undefined }
  | ({ type: 'list' } & ChoiceListProps<Element>)
  | ({ type: 'input' } & NumberProps)
  | ({ type: 'multiline' } & NoteProps);

/** The bodies that many dialogs share. */
export function TypedBody<Element>({ title, ...props }: TypedBodyProps<Element> & { title?: string }) {
  // The props stay together in one object, so that checking type also narrows the rest of them.
  if (!props.type) return null;
  if (props.type === 'list') return <ChoiceList {...props} />;
  // Without a visible label the title still names the field for screen readers.
  const name = props.inputLabel ?? title;
  return (
    <View direction="row" fullWidth centerCenter px={3} spacing={1}>
      {props.inputLabel ? (
        <Typography variant="h6" style={{ width: 100 }}>
          {props.inputLabel}
        </Typography>
      ) : null}
      {props.type === 'input' ? (
        <Input type="amount" aria-label={name} value={props.inputValue} onChange={props.onInputChange} />
      ) : (
        <Input
          multiline
          flex1
          numberOfLines={4}
          height={150}
          style={{ paddingTop: 1, paddingBottom: 1 }}
          aria-label={name}
          value={props.inputValue}
          onChange={props.onInputChange}
        />
      )}
    </View>
  );
}
