/*
 * Checks a button's look as plain data, and its presses and timer on a rendered button. The first
 * two tables call `buttonLook` through `look`: one compares styles and fills, the other measures
 * the label's contrast. The later tests render `Button` and press it, the timer lock under fake
 * timers whose clock is also set by hand.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { translation } from '@/i18n';
import { getContrastRatio } from '../colors/luminance';
import { fillUnder } from '../colors/shades';
import { namedColors, palette } from '../theme/palette';
import { theme } from '../theme/theme';
import { Button, type ButtonProps } from './Button';
import { buttonLook } from './buttonLook';

/**
 * Supplies the two flags that `Button` works out from its timer and its children.
 */
const look = (props: Partial<ButtonProps>) =>
  buttonLook(palette, { locked: false, iconOnly: false, ...props });

// `toMatchObject` compares only the parts that a case lists. In the last case a `paddingTop` of 1
// comes out as 8, while the `marginTop` of the text stays 1, because the text isn't scaled in the
// look.
test.each<[Partial<ButtonProps>, object]>([
  [
    {},
    {
      container: { height: 40, borderRadius: 6 },
      inside: { paddingTop: 10, paddingLeft: 16 },
      text: { fontSize: 12, fontWeight: 600, textTransform: 'uppercase', color: palette.text.primary },
      fill: Array(2).fill(fillUnder(palette.text.primary, palette.primary.main)),
    },
  ],
  [{ size: 13 }, { inside: { paddingLeft: 24 }, text: { fontSize: 13, fontWeight: 'bold' } }],
  [{ size: 13.5 }, { inside: { paddingLeft: 24 }, text: { fontSize: 12 } }],
  [{ size: 'lg', variant: 'text', color: 'info' }, { text: { fontSize: 16, color: palette.info.main } }],
  [
    { color: 'contrast' },
    { text: { color: palette.text.dark.secondary }, fill: Array(2).fill(palette.contrast.main) },
  ],
  [
    { gradient: true, color: 'error' },
    { fill: [palette.error.gradient, fillUnder(palette.text.primary, palette.error.main)] },
  ],
  [{ color: 'rgba(255, 255, 255, 0.1)' }, { fill: Array(2).fill('rgba(255, 255, 255, 0.1)') }],
  [{ gradient: true, color: '#ffffff' }, { fill: ['#ffffff', 'rgb(204, 204, 204)'] }],
  [{ gradient: true, color: 'no colour' }, { fill: ['no colour', 'no colour'] }],
  [
    { color: '#8A8A8A', variant: 'text', oppositeColor: true },
    { text: { color: palette.text.light.primary } },
  ],
  [{ variant: 'outlined', color: '#123456' }, { container: { borderColor: 'rgba(255, 255, 255, 0.75)' } }],
  [{ disabled: true }, { container: { opacity: 0.5 }, text: { color: '#fff' }, fill: ['#aaa', '#aaa'] }],
  [
    {
      style: { paddingTop: 1, container: { marginTop: 1 }, text: { marginTop: 1 } },
      sx: { text: { color: 'red' } },
    },
    { inside: { paddingTop: 8 }, container: { marginTop: 8 }, text: { marginTop: 1, color: 'red' } },
  ],
])('%j looks like %j', (props, expected) => {
  expect(look(props)).toMatchObject(expected);
});

/**
 * Transparent is left out, as it gives a label no fill of its own to be measured against.
 */
const { transparent, ...fills } = namedColors;

test.each<Partial<ButtonProps>>([
  ...Object.keys(fills).flatMap((color) => [{ color }, { color, gradient: true }]),
  ...Object.values(theme.specific.roles).map((color) => ({ color })),
  { color: 'warning', textColor: 'black' },
  { color: palette.colors.grey[400], oppositeColor: true },
])('a small label can be read on %j', (props) => {
  const { text, fill } = look(props);
  // WCAG asks for 4.5 with text of normal size. A gradient has to reach it at both of its ends.
  for (const color of fill) expect(getContrastRatio(color, String(text.color))).toBeGreaterThanOrEqual(4.5);
});

test.each([{ disabled: true }, { loading: true }, {}])('presses with %j', (props) => {
  const handleClick = jest.fn();
  render(
    <Button testID="button" onClick={handleClick} {...props}>
      {1} via
    </Button>,
  );
  fireEvent.press(screen.getByTestId('button'));
  // Only the case without props lets the press through.
  expect(handleClick).toHaveBeenCalledTimes(Object.keys(props).length === 0 ? 1 : 0);
});

describe('the timer lock', () => {
  const start = Date.UTC(2026, 0, 1);
  // Builds the expected text as the button does, with an empty string for zero minutes.
  const waiting = (minutes: number | string, seconds: number) =>
    translation.t('wait_time_label', { minutes, seconds }).trim();

  beforeEach(() => jest.useFakeTimers({ now: start }));
  afterEach(() => jest.useRealTimers());

  test('counts down by the clock, also after a pause, and opens for good', () => {
    const handleClick = jest.fn();
    const button = (startingWaitingTime: number) => (
      <Button
        testID="button"
        withTimer
        startingWaitingTime={startingWaitingTime}
        waitingMillis={3_700_000}
        onClick={handleClick}
      >
        Chiedi
      </Button>
    );
    // 3,700 s are 1 h 1 min 40 s. The label leaves out the hour and shows 1 and 40.
    const { rerender } = render(button(start));
    screen.getByText(waiting(1, 40), { exact: false });
    expect(StyleSheet.flatten(screen.getByTestId('button').props.style).opacity).toBe(0.5);

    // Setting the clock runs no timers, which imitates a pause. One more second passes after it,
    // so 3,700 - 3,661 = 39 s are left, and a count of ticks would be far off.
    jest.setSystemTime(start + 3_660_000);
    act(() => jest.advanceTimersByTime(1000));
    screen.getByText(waiting('', 39), { exact: false });
    fireEvent.press(screen.getByTestId('button'));
    expect(handleClick).not.toHaveBeenCalled();

    jest.setSystemTime(start + 3_700_000);
    act(() => jest.advanceTimersByTime(1000));
    fireEvent.press(screen.getByText('Chiedi'));
    expect(handleClick).toHaveBeenCalledTimes(1);

    // A fresh start time doesn't lock the button again once it has opened.
    rerender(button(Date.now()));
    screen.getByText('Chiedi');
  });
});
