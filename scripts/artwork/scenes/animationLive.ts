/*
 * Builds a small vector animation as JSON from two circles of equal size and place. The first
 * layer lies on top and stands still, while the second grows out from behind it and fades to
 * nothing. Both are assembled on import; content only turns them into text.
 */
import type { Drawing } from '../drawing';

const fixed = (value: number | number[]) => ({ a: 0, k: value });

/** From one value at frame 0 to another at frame 25, where it stays. */
function pulsing(from: number[], to: number[]) {
  // Easing needs one handle for each component, three for a scale and one for an opacity, so both
  // values must have the same length.
  const each = (value: number) => ({ x: from.map(() => value), y: from.map(() => value) });
  return {
    a: 1,
    k: [
      { t: 0, s: from, o: each(0.167), i: each(0.833) },
      { t: 25, s: to, h: 1 },
    ],
  };
}

function circle(index: number, name: string, colour: number[], scale: object, opacity: object) {
  const ellipse = { ty: 'el', nm: 'Ellipse Path 1', d: 1, s: fixed([67, 67]), p: fixed([0, 0]) };
  const fill = { ty: 'fl', nm: 'Fill 1', c: fixed([...colour, 1]), o: fixed(100), r: 1, bm: 0 };
  const place = {
    ty: 'tr',
    nm: 'Transform',
    p: fixed([-264, -40.75]),
    a: fixed([0, 0]),
    s: fixed([100, 100]),
    r: fixed(0),
    o: fixed(100),
    sk: fixed(0),
    sa: fixed(0),
  };
  const group = { ty: 'gr', nm: 'Ellipse 1', np: 3, cix: 2, ix: 1, bm: 0, it: [ellipse, fill, place] };
  // The anchor lies next to the ellipse's own centre, so scaling spreads from 60, 60, the middle
  // of the board: 67 wide, it grows from 53.6 at 80 % to 107.2 at 160 % and stays within 120.
  const transform = { p: fixed([60, 60, 0]), a: fixed([-264, -41, 0]), r: fixed(0), s: scale, o: opacity };
  const timing = { ip: 0, op: 750, st: 0, sr: 1, bm: 0, ao: 0, ddd: 0 };
  return { ty: 4, ind: index, nm: name, ...timing, ks: transform, shapes: [group] };
}

const document = {
  v: '5.5.7',
  nm: 'CirclePop',
  fr: 25,
  ip: 0,
  op: 26,
  w: 120,
  h: 120,
  ddd: 0,
  assets: [],
  markers: [],
  layers: [
    circle(
      1,
      'circle 2',
      [0.9254901960784314, 0.1607843137254902, 0.2549019607843137],
      fixed([80, 80, 100]),
      fixed(100),
    ),
    circle(
      2,
      'circle',
      [0.8156862745098039, 0.00784313725490196, 0.10588235294117647],
      pulsing([80, 80, 100], [160, 160, 100]),
      pulsing([60], [0]),
    ),
  ],
  meta: { g: 'Brivolo artwork', a: 'Brivolo', k: 'teal', d: 'Circle pop', tc: 'teal' },
};

/** A red dot with a ring that grows out of it once a second. */
export const liveDot: Drawing = { format: 'json', content: async () => JSON.stringify(document) };
