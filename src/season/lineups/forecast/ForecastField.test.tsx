import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { ForecastField } from './ForecastField';

let answer: (isSaved: boolean) => void;
const onSave = jest.fn(() => new Promise<boolean>((resolve) => (answer = resolve)));
const field = (stored: string) => <ForecastField {...{ stored, onSave }} label="Roma" testID="goals" />;
const shown = () => screen.getByTestId('goals').props.value;

function type(text: string) {
  fireEvent.changeText(screen.getByTestId('goals'), text);
  fireEvent(screen.getByTestId('goals'), 'blur');
}

beforeEach(() => onSave.mockClear());

test.each([
  ['2', '2', ['2']],
  ['07', '7', ['7']],
  ['', '', ['']],
  ['abc', '1', []],
  ['123', '1', []],
  ['-1', '1', []],
  ['1', '1', []],
])('"%s" typed over 1 leaves "%s"', (text, expected, sent) => {
  render(field('1'));
  type(text);
  expect(shown()).toBe(expected);
  expect(onSave.mock.calls).toEqual(sent.map((goals) => [goals]));
});

test('a refused forecast gives way to the stored one, a saved one to what is stored later', async () => {
  const { rerender } = render(field('1'));
  type('2');
  await act(async () => answer(false));
  expect(shown()).toBe('1');

  type('3');
  await act(async () => answer(true));
  expect(shown()).toBe('3');
  for (const stored of ['3', '4', '1']) {
    rerender(field(stored));
    expect(shown()).toBe(stored);
  }
  fireEvent.changeText(screen.getByTestId('goals'), '5');
  rerender(field('6'));
  expect(shown()).toBe('5');
});

test('each change is saved once, also one that takes back the last, or that is typed when the page closes', () => {
  const { unmount } = render(field('1'));
  type('2');
  fireEvent(screen.getByTestId('goals'), 'blur');
  type('1');
  fireEvent.changeText(screen.getByTestId('goals'), '3');
  unmount();
  expect(onSave.mock.calls).toEqual([['2'], ['1'], ['3']]);
});
