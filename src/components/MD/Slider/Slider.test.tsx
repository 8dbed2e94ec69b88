import 'react-native-gesture-handler/jestSetup';

import { fireEvent, render, screen } from '@testing-library/react-native';
import { Slider } from './Slider';
import { toStep } from './scale';

test('the figure follows both the person and the caller, and stays within the bounds', () => {
  const onChange = jest.fn();
  const onChangeCommitted = jest.fn();
  const slider = (value: number) => (
    <Slider
      testID="matches"
      max={37}
      value={value}
      onChange={onChange}
      onChangeCommitted={onChangeCommitted}
    />
  );
  const step = (actionName: string) =>
    fireEvent(screen.getByTestId('matches'), 'accessibilityAction', { nativeEvent: { actionName } });

  const { rerender } = render(slider(36));
  step('increment');
  step('increment');
  screen.getByText('37');
  expect(onChange.mock.calls).toEqual([[null, 37]]);
  expect(onChangeCommitted).toHaveBeenLastCalledWith(null, 37);

  rerender(slider(0));
  screen.getByText('0');
});

test.each([
  [6.3, { min: 4, max: 8, step: 0.5 }, 6.5],
  [0.31, { min: 0, max: 1, step: 0.1 }, 0.3],
  [9, { min: 0, max: 8, step: 3 }, 8],
  [0.123, { min: 0, max: 1, step: 0 }, 0.123],
])('%d on %j becomes %d', (value, scale, expected) => {
  expect(toStep(value, scale)).toBe(expected);
});
