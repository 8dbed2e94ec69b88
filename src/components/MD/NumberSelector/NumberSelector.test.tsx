import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { NumberSelector, type NumberSelectorProps } from './NumberSelector';

interface CallerProps extends NumberSelectorProps {
  onReport: (amount: number) => void;
}

function Caller({ onReport, ...props }: CallerProps) {
  const [value, setValue] = useState(props.value);
  const handleChange = (amount: number) => {
    onReport(amount);
    setValue(amount);
  };
  return (
    <NumberSelector
      {...props}
      value={value}
      onChange={handleChange}
      addIconTestID="add"
      removeIconTestID="remove"
      editTestID="entry"
    />
  );
}

/** Does what the steps say and gives the numbers that were reported, in their order. */
function reportsOf(props: NumberSelectorProps, steps: string) {
  const reports: number[] = [];
  const { unmount } = render(<Caller {...props} onReport={(amount) => reports.push(amount)} />);
  for (const step of steps.split(' ')) {
    if (step === 'add' || step === 'remove') fireEvent.press(screen.getByTestId(step));
    else if (step === 'open') fireEvent.press(screen.getByText(String(props.value)));
    else if (step === 'leave') fireEvent(screen.getByTestId('entry'), 'blur');
    else fireEvent.changeText(screen.getByTestId('entry'), step === 'empty' ? '' : step);
  }
  unmount();
  return reports;
}

test.each<[NumberSelectorProps, string, number[]]>([
  [{ value: 8 }, 'add add remove', [9, 10, 9]],
  [{ value: 9, step: 2, max: 10 }, 'add add', [10]],
  [{ value: 5, step: 10, min: 1 }, 'remove remove', [1]],
  [{ value: 8, isActive: false }, 'add remove', []],
  [{ value: 1, max: 100 }, 'open 1 15 150 leave', [1, 15, 100]],
  [{ value: 30, min: 10 }, 'open 1 18 leave', [10, 18]],
  [{ value: 7, max: 100, keepsTyped: true }, 'open 150 leave add', [150]],
  [{ value: 500, min: 1 }, 'open 50 5 empty', [50, 5, 500]],
  [{ value: 2, min: 1, least: 12 }, 'open 5 empty', [5, 12]],
  [{ value: 7, min: 1 }, 'open leave', []],
  [{ value: 7, min: 1 }, 'open - leave', [7]],
  [{ value: 7 }, 'open 10.5 leave', [10.5]],
  [{ value: 7 }, 'open 10,5 leave', [10.5]],
  [{ value: 7 }, 'open 0 leave', [0]],
  [{ value: 7, bottomModal: true }, 'open 0 leave', [7]],
  [{ value: 7, bottomModal: true, max: 50 }, 'open 4 empty leave', [4, 7]],
  [{ value: 7 }, 'open 20 add', [20, 21]],
])('%j, %s reports %j', (props, steps, expected) => {
  expect(reportsOf(props, steps)).toEqual(expected);
});

test('its parts say what they count', () => {
  render(<NumberSelector aria-label="Budget" value={7} append="%" />);
  expect(screen.getAllByRole('button').map((part) => part.props.accessibilityLabel)).toEqual([
    'Budget −',
    'Budget 7%',
    'Budget +',
  ]);
});

test('a stepper that becomes inactive closes its entry and keeps nothing of the text', () => {
  const setProv = jest.fn();
  const stepper = (isActive: boolean) => (
    <NumberSelector value={7} isActive={isActive} setProv={setProv} editTestID="entry" />
  );
  const { rerender } = render(stepper(true));
  fireEvent.press(screen.getByText('7'));
  fireEvent.changeText(screen.getByTestId('entry'), '71');
  rerender(stepper(false));
  expect(screen.queryByTestId('entry')).toBeNull();
  expect(setProv).toHaveBeenLastCalledWith('');
  fireEvent.press(screen.getByText('7'));
  expect(screen.queryByTestId('entry')).toBeNull();
});
