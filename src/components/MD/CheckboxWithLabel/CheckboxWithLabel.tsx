import { Checkbox } from '../Checkbox/Checkbox';
import { Typography, type TypographyProps } from '../Typography/Typography';
import { View } from '../View/View';

interface CheckboxWithLabelProps {
  checked?: boolean;
  label: string;
  /** A press anywhere on the row; without it the row only shows its state. */
  onClick?: () => void;
  labelProps?: TypographyProps;
  /** In units of 8 px. */
  spacing?: number;
  testID?: string;
}

export function CheckboxWithLabel({
  checked = false,
  label,
  onClick,
  labelProps,
  spacing,
  testID,
}: CheckboxWithLabelProps) {
  const row = { direction: 'row', alignItems: 'center', spacing, testID } as const;
  const content = (
    <>
      <Checkbox checked={checked} onChange={onClick} aria-label={label} />
      <Typography {...labelProps} style={[{ flexShrink: 1 }, labelProps?.style]}>
        {label}
      </Typography>
    </>
  );
  if (!onClick) return <View {...row}>{content}</View>;
  // The box speaks for the row: to screen readers and keyboards both are one control.
  return (
    <View {...row} minHeight={44} clickable onClick={onClick} accessible={false} focusable={false}>
      {content}
    </View>
  );
}
