/*
 * Runs the style helpers on small literals: merging, scaling to pixels, choosing fragments by
 * flag, and reading border, corner and gradient texts. Merging and scaling are also tried in
 * sequence, because scaling writes into the record it is given and turns index-keyed records from
 * a merge back into lists.
 */
import { parseBorderRadius, parseBorders } from './borders';
import { buildStyle } from './buildStyle';
import { transformStringDirectionGradientIntoArray } from './gradientDirection';
import { mergeObjects } from './mergeObjects';
import { processStyle } from './processStyle';

test.each([
  [
    { padding: 2, borderRadius: 3, fontFamily: 'Lato', width: 10 },
    { padding: 16, borderRadius: 12, width: 10 },
  ],
  [
    { shadowOffset: { width: 0, height: 2 }, marginLeft: 0.5, paddingHorizontal: 3 },
    { shadowOffset: { width: 0, height: 2 }, marginLeft: 4, paddingHorizontal: 3 },
  ],
  [
    { gap: 1.5, margin: undefined, paddingTop: '5%' },
    { gap: 12, margin: undefined, paddingTop: '5%' },
  ],
  [{ text: { marginTop: 1, fontFamily: 'Lato' } }, { text: { marginTop: 8 } }],
])('%j is processed to %j', (style, expected) => {
  // The merge hands over a fresh record, so scaling in place leaves the row's literal as written.
  // toStrictEqual tells a missing key from one holding undefined: fontFamily must be gone, while
  // margin stays.
  expect(processStyle(mergeObjects(style))).toStrictEqual(expected);
});

test('a merge is deep, copies what it nests and takes transforms whole', () => {
  const nested = { a: { b: 1, c: 2 } };
  const merged = mergeObjects(nested, { a: { c: 3 } });
  expect(merged).toEqual({ a: { b: 1, c: 3 } });
  // Each nested record is merged into a new one, so the source keeps its 2.
  expect(nested.a.c).toBe(2);
  expect(mergeObjects({ transform: ['x', 'z'] }, { transform: ['y'] })).toEqual({ transform: ['y'] });
  expect(mergeObjects(null, 5, 'x')).toEqual({});
  // A bare merge lets a later undefined overwrite a value; layFragments filters such keys out
  // first.
  expect(mergeObjects({ a: 1 }, { a: undefined })).toStrictEqual({ a: undefined });
});

test('lists inside a style reach the platform as lists', () => {
  const merged = mergeObjects({ fontVariant: ['tabular-nums'] }, { width: 1 });
  expect(merged.fontVariant).toEqual({ 0: 'tabular-nums' });
  expect(processStyle(merged)).toEqual({ fontVariant: ['tabular-nums'], width: 1 });
});

test('the order of the flags decides which fragment wins', () => {
  const styles = {
    root: { color: 'red', top: 1 },
    a: { color: 'blue', top: undefined },
    b: { color: 'green' },
  };
  // Flag b comes before a here, so a's blue wins although b is declared later in styles. The
  // undefined top in a is dropped, and the root's 1 stays.
  expect(buildStyle(styles, { root: true, b: true, a: true })).toEqual({ color: 'blue', top: 1 });
  expect(buildStyle(styles, { root: true, b: true, a: 0 })).toEqual({ color: 'green', top: 1 });
  // The root applies without being flagged, and the empty text counts as an unset flag.
  expect(buildStyle(styles, { a: '' }, { color: 'white' })).toEqual({ color: 'white', top: 1 });
});

const white = { borderWidth: 2, borderStyle: 'solid', borderColor: 'white' };
// 0.125rem is 0.125 * 16 = 2 px. A dashed text yields only its colour, a width of 0 becomes
// undefined, and two words leave no third one for a colour.
test.each([
  [{ border: 'solid 2px white' }, white],
  [{ border: '2px solid white' }, white],
  [{ border: 'solid 0.125rem white' }, white],
  [{ border: '2px dashed white' }, { borderColor: 'white' }],
  [{ border: 'solid 0px white' }, { borderStyle: 'solid', borderColor: 'white' }],
  [{ border: '2px white' }, {}],
  [
    { borderLeft: '1px solid rgba(0, 0, 0, 0.2)' },
    { borderLeftWidth: 1, borderLeftColor: 'rgba(0, 0, 0, 0.2)' },
  ],
  [{ border: 'solid 2px black', style: { borderColor: 'white' } }, white],
  [{ border: 'solid 1px black', style: { border: 'solid 2px white' } }, white],
  [{ border: 'none', borderTop: 'solid 1px white' }, { border: 'none' }],
])('the borders of %j are %j', (props, expected) => {
  const borders = parseBorders(props);
  expect(borders).toMatchObject(expected);
  // Five sides times three traits make 15 keys, present even when undefined, which toMatchObject
  // alone would not show.
  if (!('border' in expected)) expect(Object.keys(borders)).toHaveLength(15);
});

test('corner texts name one, two or four corners', () => {
  expect(['10px', '10px 5px', '1px 2px 3px 4px', '1px 2px 3px'].map(parseBorderRadius)).toEqual([
    [10, 10, 10, 10],
    [10, 5, 10, 5],
    [1, 2, 3, 4],
    [0, 0, 0, 0],
  ]);
});

// With fewer than four words the start mirrors the end: "right" ends at x = 1 and so starts at 0.
// Of "left right", left is tested first and wins.
test.each([
  ['bottom right', [0, 0], [1, 1]],
  ['top left bottom right', [0, 0], [1, 1]],
  ['right', [0, 0.5], [1, 0.5]],
  ['top bottom', [0.5, 1], [0.5, 0]],
  ['left right', [1, 0.5], [0, 0.5]],
])('a gradient toward "%s" runs from %j to %j', (direction, [startX, startY], [endX, endY]) => {
  expect(transformStringDirectionGradientIntoArray(direction)).toEqual({
    start: { x: startX, y: startY },
    end: { x: endX, y: endY },
  });
});
