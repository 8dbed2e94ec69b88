/*
 * Checks what a disabled field shows, which styles fieldLook derives from its props, and which
 * apostrophe reaches onChange.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { palette } from '../theme/palette';
import { fieldLook } from './fieldLook';
import { TextField } from './TextField';

// Zero is a value and must show; an empty string, null and undefined give way to the placeholder.
test.each([
  [0, '0'],
  ['Virtus', 'Virtus'],
  ['', 'Prezzo'],
  [null, 'Prezzo'],
  [undefined, 'Prezzo'],
])('a disabled field with %j shows %s', (value, text) => {
  render(<TextField disabled value={value} placeholder="Prezzo" />);
  screen.getByText(text);
});

// Only the listed keys are compared. A dense margin of 1 unit is 8 px and a radius of 3 units 12
// px; the medium input is 40 - 2 = 38 high, or 20 - 1 = 19 when standard.
test.each([
  [{}, { frame: { paddingTop: 16.5, paddingLeft: 14, marginTop: 8, borderRadius: 12 } }],
  [{ size: 'medium' }, { frame: { height: 40, paddingTop: 0 }, input: { height: 38, fontSize: 12 } }],
  [
    { size: 'medium', variant: 'standard', error: 'No' },
    { frame: { height: 20, borderBottomColor: palette.error.main }, input: { height: 19 } },
  ],
  [
    { size: 'medium', fontSize: 20, sx: { borderRadius: 1, input: { color: 'red' } } },
    { frame: { borderRadius: 4 }, input: { fontSize: 20, color: 'red' } },
  ],
] as const)('%j looks like %j', (props, expected) => {
  expect(fieldLook(palette, props, false)).toMatchObject(expected);
});

// Prose and passwords must come through exactly as typed.
test.each([
  ['a name', {}, "Lega dell'Est"],
  ['prose', { multiline: true }, 'Lega dell’Est'],
  ['a password', { secureTextEntry: true }, 'Lega dell’Est'],
])('of %s a field reports the apostrophe that others can find', (_what, props, reported) => {
  const onChange = jest.fn();
  render(<TextField {...props} testID="field" onChange={({ value }) => onChange(value)} />);
  fireEvent.changeText(screen.getByTestId('field'), 'Lega dell’Est');
  expect(onChange).toHaveBeenCalledWith(reported);
});
