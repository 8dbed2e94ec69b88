/*
 * Presses one of two boxes and checks the selection that the group reports.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { ToggleButton } from './ToggleButton';
import { ToggleButtonGroup } from './ToggleButtonGroup';

// Pressing the chosen box keeps it when exclusive but takes it out of a list; a missing list
// counts as empty.
test.each<[exclusive: boolean, value: unknown, pressed: string, expected: unknown]>([
  [true, 'P', 'D', 'D'],
  [true, 'P', 'P', 'P'],
  [false, ['P'], 'D', ['P', 'D']],
  [false, ['P', 'D'], 'P', ['D']],
  [false, undefined, 'D', ['D']],
])('exclusive %s, %j and a press on %s give %j', (exclusive, value, pressed, expected) => {
  const handleChange = jest.fn();
  render(
    <ToggleButtonGroup exclusive={exclusive} value={value} onChange={handleChange}>
      <ToggleButton value="P" testID="P" />
      <ToggleButton value="D" testID="D" />
    </ToggleButtonGroup>,
  );
  fireEvent.press(screen.getByTestId(pressed));
  // Comparing all calls also shows that one press reports just once.
  expect(handleChange.mock.calls).toEqual([[undefined, expected]]);
});
