import { Keyboard } from 'react-native';

/** One step up for "add", one down for any other direction, whatever bounds the caller has. */
export function changeAmount(
  direction: 'add' | 'remove',
  value: number,
  step: number,
  onChange: (amount: number) => void,
) {
  Keyboard.dismiss();
  onChange(direction === 'add' ? value + step : value - step);
}
