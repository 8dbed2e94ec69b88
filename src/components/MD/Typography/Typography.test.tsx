/*
 * Renders the text component and checks what reaches the platform's text element: its style, its
 * line limit and its wording. Most tests go through `textOf`, which draws one text and hands back
 * the props that matter. The last two look at the rewritten string and at the calls that make a
 * phone speak.
 */
import { render, screen } from '@testing-library/react-native';
import { AccessibilityInfo, StyleSheet } from 'react-native';
import { palette } from '../theme/palette';
import { Typography, type TypographyProps } from './Typography';

/**
 * Reads the props before unmounting and flattens the style, which the component may pass as an
 * array.
 */
function textOf(props: TypographyProps) {
  const { unmount } = render(<Typography {...props}>ciao</Typography>);
  const { style, numberOfLines, ellipsizeMode } = screen.getByText('ciao').props;
  unmount();
  return { numberOfLines, ellipsizeMode, style: StyleSheet.flatten(style) };
}

// `marginLeft: 1` comes out as 8 because spacing counts in steps, while `fontSize: 18` stays as it
// is. `style` beats the single props and `sx` beats `style`.
test.each<[TypographyProps, object]>([
  [{}, { fontSize: 14, fontWeight: 400, color: palette.text.primary }],
  [
    { variant: 'h7', color: 'textSecondary' },
    { fontSize: 14, fontWeight: 600, color: palette.text.secondary },
  ],
  [{ color: 'textLight' }, { color: palette.text.light.primary }],
  [{ color: 'error' }, { color: palette.error.main }],
  [{ color: '#C1FF72' }, { color: '#C1FF72' }],
  [{ oppositeColor: true }, { color: palette.text.opposite.primary }],
  [{ oppositeColor: 'strong', color: 'white' }, { color: palette.white.main }],
  [{ fontSize: 'sm' }, { fontSize: 12 }],
  [{ fontSize: '2xl' }, { fontSize: 20 }],
  [
    { fontSize: 18, style: { marginLeft: 1 } },
    { fontSize: 18, marginLeft: 8 },
  ],
  [{ weight: 600, style: { fontWeight: '400' } }, { fontWeight: '400' }],
  [{ uppercase: true, capitalize: true }, { textTransform: 'capitalize' }],
  [{ style: { color: 'red' }, sx: { color: 'blue' } }, { color: 'blue' }],
])('%j draws %j', (props, expected) => {
  expect(textOf(props).style).toMatchObject(expected);
});

test('line heights and font families are the platform’s', () => {
  for (const props of [{ variant: 'caption' }, { style: { lineHeight: 20, fontFamily: 'Anton' } }] as const) {
    const { style } = textOf(props);
    expect(style.lineHeight).toBeUndefined();
    expect(style).not.toHaveProperty('fontFamily');
  }
});

// With `noWrap` the limit is 1 even though `maxLines` asks for 2; without either no limit is set.
test('texts are cut after the lines that they may take', () => {
  expect(textOf({ maxLines: 2 })).toMatchObject({ numberOfLines: 2, ellipsizeMode: 'tail' });
  expect(textOf({ maxLines: 2, noWrap: 'visible' })).toMatchObject({ numberOfLines: 1 });
  expect(textOf({}).numberOfLines).toBeUndefined();
});

// Passes only where `Platform.OS` is "ios": elsewhere the string stays "FC bomber" and the style
// does the capitalizing.
test('on iPhones too, what people typed keeps its capitals', () => {
  render(<Typography capitalize>FC bomber</Typography>);
  expect(screen.getByText('FC Bomber')).not.toHaveStyle({ textTransform: 'capitalize' });
});

// The empty first render stays silent, the repeated text is spoken once, and the text without a
// role adds no call.
test('phones read out a notice when it appears and when it changes', () => {
  const say = jest.spyOn(AccessibilityInfo, 'announceForAccessibilityWithOptions');
  const notice = (text?: string) => <Typography role="alert">{text}</Typography>;
  const { rerender } = render(notice());
  for (const text of ['Manca il nome', 'Manca il nome', 'Nome già preso']) rerender(notice(text));
  rerender(<Typography>Un testo</Typography>);
  expect(say.mock.calls.map(([text]) => text)).toEqual(['Manca il nome', 'Nome già preso']);
});
