import { fireEvent, render, screen } from '@testing-library/react-native';
import { ForecastField } from './ForecastField';

const onChange = jest.fn();
beforeEach(() => onChange.mockClear());

function open(goals?: number) {
  const page = render(<ForecastField {...{ goals, onChange }} label="Roma" testID="goals" />);
  return { ...page, field: screen.getByTestId('goals') };
}

test.each([
  ['2', [2]],
  ['07', [7]],
  ['', [undefined]],
  ['abc', undefined],
  ['123', undefined],
  ['-1', undefined],
  ['1', undefined],
])('"%s" typed over 1 reports %j', (text, reported) => {
  const { field } = open(1);
  fireEvent.changeText(field, text);
  fireEvent(field, 'blur');
  expect(onChange.mock.calls).toEqual(reported ? [reported] : []);
  expect(field.props.value).toBe('1');
});

test('goals that are being typed when the page closes are reported, others are not', () => {
  open(1).unmount();
  const { field, unmount } = open(1);
  fireEvent.changeText(field, '3');
  unmount();
  expect(onChange.mock.calls).toEqual([[3]]);
});
