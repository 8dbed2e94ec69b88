/*
 * Draws boxes with `View` and checks the style that reaches the platform, then how presses,
 * dividers, scrolling and roles behave. The style tests go through `styleOf`, which finds the
 * drawn element by its `testID`. That works for layered boxes too, because the `testID` goes to
 * one layer only. The numbers show the kit's units: a spacing step is 8 px and a radius step 4.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Animated, StyleSheet, Text } from 'react-native';
import { palette } from '../theme/palette';
import { View } from './View';
import type { ViewProps } from './ViewProps';

/**
 * Flattens the style, so that it does not matter whether the box passes an object or an array.
 */
function styleOf(props: ViewProps) {
  const { unmount } = render(<View {...props} testID="box" />);
  const style = StyleSheet.flatten(screen.getByTestId('box').props.style);
  unmount();
  return style;
}

/**
 * The defaults follow the CSS shorthand: `sides('padding', 16, 8)` gives 16 at top and bottom, 8
 * at right and left.
 */
const sides = (name: 'padding' | 'margin', top: number, right = top, bottom = top, left = right) => ({
  [`${name}Top`]: top,
  [`${name}Right`]: right,
  [`${name}Bottom`]: bottom,
  [`${name}Left`]: left,
});

// `toEqual` compares the whole style, so a default added to the bare box shows up here.
test('a bare box stretches its children and has no shadow', () => {
  expect(styleOf({})).toEqual({ display: 'flex', alignItems: 'stretch', boxShadow: 'none' });
});

// The narrower prop wins: `px` over `p`, `mt` over `m`, and both over what `paper` brings. In the
// last case `paddingTop: 2` from `style` becomes 16 and replaces the 8 of `p: 1`, while `sx` sets
// the width to 7, which is not scaled.
test.each<[ViewProps, object]>([
  [{ p: 2, px: 1 }, sides('padding', 16, 8)],
  [{ m: 1, mt: 0 }, sides('margin', 0, 8, 8, 8)],
  [{ spacing: 0.5 }, { gap: 4 }],
  [{ borderRadius: 100 }, { borderTopLeftRadius: 400, borderBottomRightRadius: 400 }],
  [{ borderRadius: '10px 5px' }, { borderTopLeftRadius: 40, borderTopRightRadius: 20 }],
  [{ flex: 1 }, { flex: 1 }],
  [
    { centerCenter: true, justify: 'flex-end' },
    { alignItems: 'center', justifyContent: 'flex-end' },
  ],
  [{ direction: 'row', forceMobileVertical: true }, { flexDirection: 'column' }],
  [{ opacity: 0.5 }, { opacity: 0.5 }],
  [{ maxWidth: 350 }, { maxWidth: 350 }],
  [{ backgroundColor: 'primary' }, { backgroundColor: palette.background.primary }],
  [{ backgroundColor: 'error' }, { backgroundColor: palette.error.main }],
  [{ backgroundColor: '#eee' }, { backgroundColor: '#eee' }],
  [{ paper: true }, { ...sides('padding', 8), borderRadius: 32, backgroundColor: 'rgba(28, 17, 114, 0.85)' }],
  [
    { paper: 'secondary', px: 2, borderRadius: 2 },
    { ...sides('padding', 8, 16), borderTopLeftRadius: 8 },
  ],
  [{ border: 'solid 2px white' }, { borderWidth: 2, borderStyle: 'solid', borderColor: 'white' }],
  [
    { borderWidth: 1, borderTopWidth: 0 },
    { borderWidth: 1, borderTopWidth: 0 },
  ],
  [
    { p: 1, style: { paddingTop: 2, width: 9 }, sx: [{ width: 7 }, null] },
    { paddingTop: 16, width: 7 },
  ],
])('%j draws %j', (props, expected) => {
  expect(styleOf(props)).toMatchObject(expected);
});

// These values are handled by leaving a key out. `flex: true` sets no number, and a `border`
// written in `style` does not reach the platform under that name.
test.each<[ViewProps, string]>([
  [{ flex: true }, 'flex'],
  [{ opacity: 0 }, 'opacity'],
  [{ maxWidth: 'md' }, 'maxWidth'],
  [{ maxWidth: 'xs' }, 'maxWidth'],
  [{ border: 'none', borderTop: 'solid 1px white' }, 'borderTopWidth'],
  [{ style: { border: 'solid 1px white' } }, 'border'],
  [{ spacing: 2, gridWrapper: true }, 'gap'],
])('%j sets no %s', (props, key) => {
  expect(styleOf(props)).not.toHaveProperty(key);
});

// Guards against one look being handed out for another. The first angle is asked for again after
// the second and must come back unchanged.
test('looks that differ in one nested value, or in an animated one, are kept apart', () => {
  const turned = (rotate: string) => styleOf({ style: { transform: [{ rotate }] } }).transform;
  expect([turned('10deg'), turned('20deg'), turned('10deg')]).toEqual([
    [{ rotate: '10deg' }],
    [{ rotate: '20deg' }],
    [{ rotate: '10deg' }],
  ]);
  // A number and a percentage of the same digits must not be taken for the same width.
  expect(styleOf({ style: { width: 10 } }).width).toBe(10);
  expect(styleOf({ style: { width: '10%' } }).width).toBe('10%');
  // Compared with `toBe`, as two animated values are told apart by identity: each box must get its
  // own object and not a copy or the earlier one.
  for (const value of [new Animated.Value(1), new Animated.Value(2)]) {
    expect(styleOf({ style: { opacity: value as unknown as number } }).opacity).toBe(value);
  }
});

// A handler alone does not make a box pressable; `clickable` does, and any truthy value such as
// "selected" will do. The gradient makes the box a layered one in both cases.
test.each([
  [undefined, 0],
  ['selected', 1],
] as const)('a box with clickable %s reports %i presses', (clickable, presses) => {
  const handleClick = jest.fn();
  render(<View testID="box" gradient="wisdom" clickable={clickable} onClick={handleClick} />);
  fireEvent.press(screen.getByTestId('box'));
  expect(handleClick).toHaveBeenCalledTimes(presses);
});

test('each layer of a box has the whole style', () => {
  // Gives two layers, the touchable and the gradient inside it, and `p={2}` is 16 px on both.
  render(<View testID="outer" clickable gradient="wisdom" p={2} />);
  const outer = screen.getByTestId('outer');
  // Only platform elements have a string as `type`. The components around them carry the same
  // style and would be counted as well.
  const padded = outer.findAll(
    ({ type, props }) => typeof type === 'string' && StyleSheet.flatten(props.style)?.paddingTop === 16,
  );
  expect(padded).toHaveLength(2);
});

// The null child gets no line and the array counts as two children, so three texts have two lines
// between them.
test('dividers stand between the children that there are', () => {
  render(
    <View testID="row" direction="row" divider dividerMargin={1}>
      <Text>uno</Text>
      {null}
      {['due', 'tre'].map((text) => (
        <Text key={text}>{text}</Text>
      ))}
    </View>,
  );
  // The texts have no style of their own and show up as undefined, which leaves the dividers easy
  // to spot.
  const lines = screen
    .getByTestId('row')
    .children.map((child) => typeof child !== 'string' && child.props.style);
  const line = { width: 1, marginHorizontal: 8, backgroundColor: 'rgba(238, 238, 238, 0.2)' };
  expect(lines).toEqual([undefined, line, undefined, line, undefined]);
});

// `maxHeight` stays on the scroller while the padding moves to the content. `flexGrow: 1` lets
// short content fill the box; a `flex` or `maxHeight` on the content would hold it to the box's
// size and leave nothing to scroll.
test('the content of a scrolling box may outgrow it', () => {
  render(<View testID="list" flex1 scrollable p={1} maxHeight={350} />);
  const { contentContainerStyle, horizontal, style } = screen.getByTestId('list').props;
  expect(style).toMatchObject({ maxHeight: 350 });
  expect(horizontal).toBe(false);
  expect(contentContainerStyle).toMatchObject({ flexGrow: 1, paddingTop: 8 });
  for (const limit of ['flex', 'maxHeight']) expect(contentContainerStyle).not.toHaveProperty(limit);
});

// The caller writes web role names, and phones get their own: "heading" becomes "header" and "img"
// becomes "image".
test.each([
  ['button', 'button'],
  ['heading', 'header'],
  ['img', 'image'],
] as const)('the role %s of a box that can be pressed reaches phones', (role, accessibilityRole) => {
  render(<View testID="box" role={role} clickable />);
  expect(screen.getByTestId('box').props).toMatchObject({ accessibilityRole });
});
