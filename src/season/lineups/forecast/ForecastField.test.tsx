/*
 * Types various texts over a forecast of one goal and checks what is reported at once and what the
 * field shows.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { ForecastField } from './ForecastField';

test.each([
  ['2', [2]],
  ['07', [7]],
  ['', [undefined]],
  ['abc', undefined],
  ['123', undefined],
  ['-1', undefined],
  ['1', undefined],
])('"%s" typed over 1 reports %j before the field is left', (text, reported) => {
  const onChange = jest.fn();
  render(<ForecastField goals={1} onChange={onChange} label="Roma" testID="goals" />);
  const field = screen.getByTestId('goals');
  fireEvent.changeText(field, text);
  // `[undefined]` is a call that takes the forecast back; plain `undefined` means no call, as for
  // the unchanged `1`.
  expect(onChange.mock.calls).toEqual(reported ? [reported] : []);
  expect(field.props.value).toBe(text);
  fireEvent(field, 'blur');
  // The `goals` prop stays 1 throughout, so leaving the field brings that back.
  expect(field.props.value).toBe('1');
});
