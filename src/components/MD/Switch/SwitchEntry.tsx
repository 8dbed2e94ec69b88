import { Pressable } from 'react-native';
import { Typography, type TypographyProps } from '../Typography/Typography';
import { View } from '../View/View';
import { Switch, type SwitchProps } from './Switch';

export interface SwitchEntryProps {
  label?: string;
  value?: boolean;
  onChange?: (value: boolean) => void;
  switchProps?: SwitchProps;
  labelProps?: TypographyProps;
  /** Texts beside the switch. */
  preSwitchText?: string;
  postSwitchText?: string;
  testID?: string;
}

/** A switch with its label; a press anywhere on the row flips it. */
export function SwitchEntry({
  label,
  value = false,
  onChange,
  switchProps,
  labelProps,
  preSwitchText,
  postSwitchText,
  testID,
}: SwitchEntryProps) {
  const flip = () => onChange?.(!value);
  return (
    <View
      clickable
      onClick={flip}
      accessible={false}
      focusable={false}
      testID={testID}
      direction="row"
      alignItems="center"
      justify="space-between"
      spacing={1}
      px={1}
      py={0.5}
      minHeight={44}
    >
      <Typography variant="h7" weight={400} {...labelProps} sx={styles.label} color="textSecondary">
        {/* It may be a whole sentence. */}
        {label?.replace(/^./u, (first) => first.toUpperCase())}
      </Typography>
      <View direction="row" alignItems="center" spacing={0.5}>
        {preSwitchText ? <SideText>{preSwitchText}</SideText> : null}
        {/* Keeps a press on the switch from reaching the row, which would report it again. */}
        <Pressable accessible={false} tabIndex={-1}>
          <Switch
            color="info"
            value={value}
            onChange={flip}
            aria-label={label}
            testID={testID && `${testID}-switch`}
            {...switchProps}
          />
        </Pressable>
        {postSwitchText ? <SideText>{postSwitchText}</SideText> : null}
      </View>
    </View>
  );
}

function SideText({ children }: { children: string }) {
  return (
    <Typography variant="h7" weight={400}>
      {children}
    </Typography>
  );
}

const styles = { label: { flexShrink: 1 } };
