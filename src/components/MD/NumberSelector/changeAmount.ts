import { Keyboard } from 'react-native';

/** One step up for "add", one down for any other direction, whatever bounds the caller has. */
export function changeAmount(
  direction: 'add' | 'remove',
  value: number,
  step: number,
  onChange: (amount: number) => void,
) {
  Keyboard.dismiss();
  const amount = direction === 'add' ? value + step : value - step;
  // Binary fractions would make 1.2999999999999998 of 2.3.
  onChange(Number(amount.toPrecision(12)));
}
