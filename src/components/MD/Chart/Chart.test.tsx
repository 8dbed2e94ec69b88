import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { palette } from '../theme/palette';
import { barColor, barsOf, type Series } from './bars';
import { Chart } from './Chart';
import { slicesOf } from './slices';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('a point shows the text of its position, also when earlier positions have no value', () => {
  const matches = ['quotazione iniziale', 'GEN 1 - 0 ATA', 'LEC 0 - 0 GEN', 'GEN 2 - 2 ROM'];
  render(<Chart type="line" data={[[null, null, 12, 15]]} tooltip={matches} />);
  fireEvent(screen.getByLabelText('12 LEC 0 - 0 GEN'), 'pressIn');
  screen.getByText('LEC 0 - 0 GEN');

  act(() => jest.advanceTimersByTime(1000));
  fireEvent(screen.getByLabelText('15 GEN 2 - 2 ROM'), 'pressIn');
  act(() => jest.advanceTimersByTime(1000));
  screen.getByText('GEN 2 - 2 ROM');
  act(() => jest.advanceTimersByTime(500));
  expect(screen.queryByText('GEN 2 - 2 ROM')).toBeNull();
});

test('a slice is found by where it is pressed', () => {
  const values = [10, 20, 30, 40];
  const names = ['su', 'destra', 'giù', 'sinistra'];
  render(<Chart type="polar" data={[{ data: values }]} tooltip={names} />);
  const press = (locationX: number, locationY: number) =>
    fireEvent(screen.getByTestId('polar-slices'), 'responderGrant', {
      nativeEvent: { locationX, locationY },
    });

  press(5, 5);
  for (const name of names) expect(screen.queryByText(name)).toBeNull();
  const places = [
    [160, 60],
    [260, 160],
    [160, 260],
    [60, 150],
  ] as const;
  places.forEach(([x, y], index) => {
    press(x, y);
    screen.getByText(names[index] ?? '');
    screen.getByText(String(values[index]));
  });
});

test('slices keep a visible size, also between equal or absent bounds', () => {
  const sizes = slicesOf([{ data: [5, 6, 7, null, 9, 1] }], [0, 6, 9, 0, null, 0], [10, 6, 5, 10, 10, 10]);
  expect(sizes.map(({ size }) => size)).toEqual([0.6, 0.2, 0.6, 0.2, 0.2, 0.28]);
});

test.each<[Series[], heights: number[], labels: string[]]>([
  [[[3.5, 9, 0, null, 6.25]], [4, 8, 0.2, 0, 6.25], ['3.5', '9', '', '', '6.25']],
  [
    [[1], [0, 5]],
    [0, 5],
    ['', '5'],
  ],
])('the bars of %j between 4 and 8 are cut, their figures are not', (data, heights, labels) => {
  const bars = barsOf(data, 4, 8);
  expect(bars.map(({ height }) => height)).toEqual(heights);
  expect(bars.map(({ label }) => label)).toEqual(labels);
});

const { darkMv, fmv, general, mv } = palette.elements.barChart;

test.each([
  ['mv', [6.5, 6, 5.5, 5, 0.2, 0], [darkMv[0], darkMv[1], darkMv[2], darkMv[3], darkMv[3], undefined]],
  ['fmv', [9, 8.5, -2], [general.blue, darkMv[0], darkMv[3]]],
  ['bonus', [1, 0.5, 0, 0.2, -0.4, -1], [fmv[0], fmv[0], general.grey, general.grey, fmv[1], fmv[2]]],
  ['cartellini', [-1, -0.5, 0], [general.red, general.yellow, general.grey]],
  [undefined, [3], [mv[0]]],
])('the colour scheme %s', (scheme, values, colors) => {
  expect(values.map((value) => barColor(palette, scheme, value))).toEqual(colors);
});
