import { Platform, Switch as PlatformSwitch, type SwitchProps as PlatformSwitchProps } from 'react-native';
import { touchRoom } from '@/platform/touchRoom';
import { type ColorName, mainColor } from '../theme/palette';
import { theme } from '../theme/theme';

export interface SwitchProps extends Omit<PlatformSwitchProps, 'onChange' | 'onValueChange'> {
  /** On when this or `value` is. */
  checked?: boolean;
  /** Of the track while it is on. */
  color?: ColorName;
  onChange?: (checked: boolean) => void;
}

const THUMB = '#fff';
/** The browser's switch paints the thumb in a colour of its own while it is on. */
const browserOnly: object = Platform.select({
  web: { activeThumbColor: THUMB, ...touchRoom(20) },
  default: {},
});

export function Switch({
  checked,
  value,
  color = 'success',
  onChange,
  style,
  ...platformProps
}: SwitchProps) {
  return (
    <PlatformSwitch
      trackColor={{ false: '#eee', true: mainColor(theme.palette, color) }}
      thumbColor={THUMB}
      ios_backgroundColor="#ccc"
      {...browserOnly}
      {...platformProps}
      value={Boolean(checked || value)}
      onValueChange={onChange}
      style={[Platform.OS === 'ios' && smaller, style]}
    />
  );
}

const smaller = { transform: [{ scale: 0.8 }] };
