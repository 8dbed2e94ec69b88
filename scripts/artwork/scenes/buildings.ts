import {
  across,
  at,
  blurred,
  box,
  down,
  faded,
  glow,
  lit,
  oval,
  scattered,
  shape,
  slant,
  stroke,
} from './canvas';

/** Buildings at night on a board of 100 by 60 around its middle, all seen from the same height in front of them. */

type Spot = [x: number, y: number];

const place = ([x, y]: Spot) => `${x.toFixed(2)} ${y.toFixed(2)}`;

/** Places on an oval that lies flat; the front is at 90 degrees. */
const round =
  (y: number, wide: number, deep: number) =>
  (degrees: number): Spot => {
    const angle = (degrees * Math.PI) / 180;
    return [wide * Math.cos(angle), y + deep * Math.sin(angle)];
  };

const [eaves, foot, opening] = [round(-7, 50, 17), round(12, 45, 14.5), round(-9, 33, 9.2)];

const steps = (from: number, to: number, by: number) =>
  Array.from({ length: Math.round((to - from) / by) }, (_, step) => from + step * by);

const wall = 'M-50 -7A50 17 0 0 0 50 -7L45 12A45 14.500 0 0 1 -45 12z';

/** Steel between the roof and the ground, in crossing pairs. */
const lattice = steps(0, 180, 7.5)
  .map(
    (angle) =>
      `M${place(eaves(angle))}L${place(foot(angle + 7.5))}M${place(eaves(angle + 7.5))}L${place(foot(angle))}`,
  )
  .join('');

const girders = steps(0, 360, 10)
  .map((angle) => `M${place(eaves(angle))}L${place(opening(angle))}`)
  .join('');

const crowd = scattered(150, 5)
  .map((luck, seat, all) => {
    const [x, y] = round(
      -9 - luck * 0.5,
      20 + luck * 12,
      4.5 + luck * 4.2,
    )((all[(seat * 7 + 3) % 150] ?? 0) * 360);
    return `<circle cx="${x.toFixed(1)}" cy="${y.toFixed(1)}" r=".35"/>`;
  })
  .join('');

type Tones = readonly [light: string, full: string, dark: string];

/** What stands around every ground: steel before lit halls. */
const outside = ([light, , dark]: Tones) => `
    ${faded(blurred(oval(0, 20, 54, 10, '#05022A'), 3), 0.7)}
    ${shape(wall, down(dark, dark, '#FFC86B'))}${shape(wall, across('#0F0648AA', '#0F064800', '#0F064800', '#0F0648CC'))}
    ${stroke(lattice, `${light}`, 0.5)}${stroke('M-45 12A45 14.500 0 0 0 45 12', '#FFE1A1', 0.9)}`;

/** A stadium under its roof, in three tones of one colour from light to dark. */
export function arena(tones: Tones, field = '#23B573'): string {
  const [light, full, dark] = tones;
  return `
    ${outside(tones)}
    ${oval(0, -7, 50, 17, across(full, light, full, dark))}${faded(stroke(girders, dark, 0.45), 0.7)}
    <ellipse cx="0" cy="-7" rx="50" ry="17" fill="none" stroke="#FFFFFF" stroke-opacity=".7" stroke-width=".7"/>
    ${oval(0, -9, 33, 9.2, down('#1C1172', '#33279C'))}<g fill="#FFFFFF" opacity=".65">${crowd}</g>
    ${shape('M-17 -13.200H17L22.500 -4.200H-22.500z', field)}${shape('M-11.300 -13.200H-5.700L-7.500 -4.200H-15zM0 -13.200H5.700L7.500 -4.200H0z', '#FFFFFF1F')}
    ${stroke('M-16 -12.600H16L21 -4.800H-21zM0 -12.600V-4.800', '#FFFFFFCC', 0.35)}<ellipse cx="0" cy="-9" rx="3.800" ry="1.300" fill="none" stroke="#FFFFFFCC" stroke-width=".35"/>
    <ellipse cx="0" cy="-9" rx="33" ry="9.200" fill="none" stroke="#FFFFFF" stroke-width="1"/>
    ${lit(oval(0, -13, 44, 17, glow('#FFFFFF88', '#C9BFFF44', '#C9BFFF00')))}`;
}

/** Seats around the field, each row lower and narrower than the last: how wide, and where its middle is. */
const rows = steps(0, 8, 1).map((row) => ({ wide: 47 - row * 2.5, y: -6.8 + row * 0.42 }));

const aisles = steps(0, 360, 20)
  .map((angle) => `M${place(round(-7, 49, 16.5)(angle))}L${place(round(-3.2, 29, 8.9)(angle))}`)
  .join('');

/** The same stadium open to the sky, with its seats in two colours. */
export function bowl(tones: Tones, seats: readonly [string, string], field: string): string {
  const [light, , dark] = tones;
  const row = ({ wide, y }: (typeof rows)[number], place: number) =>
    `<ellipse cx="0" cy="${y.toFixed(2)}" rx="${wide}" ry="${(wide * 0.325).toFixed(2)}" fill="none" stroke="${seats[place === 3 ? 1 : 0]}" stroke-width="1.9" stroke-dasharray="1.5 .4"/>`;
  return `
    ${outside(tones)}
    ${oval(0, -7, 50, 17, across(dark, light, dark))}${oval(0, -6.8, 48.6, 16.2, '#1C1172')}
    ${rows.map(row).join('')}${faded(stroke(aisles, '#1C1172', 0.7), 0.8)}
    ${oval(0, -3, 28.5, 8.8, '#0E4A3A')}${field}
    <ellipse cx="0" cy="-7" rx="49.600" ry="16.700" fill="none" stroke="#FFFFFF" stroke-width=".9"/>
    ${lit(oval(0, -7, 46, 15, glow('#FFFFFF66', '#C9BFFF33', '#C9BFFF00')))}`;
}

/** A block with lit floors; x 0 is its middle, y 20 its foot. */
export function block(width: number, height: number, colour: string, shade: string, sign = ''): string {
  const [half, top, depth] = [width / 2, 20 - height, width * 0.18];
  const floors = Math.floor((height - 9) / 7);
  const panes = Array.from({ length: floors }, (_, floor) => {
    const y = top + 5 + floor * 7;
    const dark = scattered(4, floor + width).map((luck) =>
      box(-half + 4 + luck * (width - 14), y, 5, 4, '#0F0648BB'),
    );
    return box(-half + 3.5, y, width - 7, 4, across('#FFC86B', '#FFE9B8', '#FFC86B'), 0.6) + dark.join('');
  });
  const mullions = Array.from(
    { length: Math.floor((width - 7) / 4) },
    (_, bar) => `M${-half + 7.5 + bar * 4} ${top + 5}V${top + 2 + floors * 7}`,
  );
  return `
    ${faded(blurred(oval(0, 20.5, half + 5, 3.5, '#05022A'), 2), 0.7)}
    ${shape(`M${-half} ${top}L${-half + depth * 0.9} ${top - depth}H${half - depth * 0.9}L${half} ${top}z`, slant(colour, shade))}
    ${box(-half, top, width, height, down(shade, shade, '#1C1172'))}${panes.join('')}${stroke(mullions.join(''), shade, 0.7)}
    ${box(-half - 0.8, top - 0.8, width + 1.6, 2, '#E4DEFF', 0.8)}${box(-4, 14.5, 8, 5.5, '#FFF3D0', 0.6)}
    ${at(sign, 0, top - depth * 0.5 - 4)}`;
}

/** One floor behind an awning, with windows down to the ground. */
export function shop([light, full, dark]: Tones, sign = ''): string {
  const awning = steps(0, 11, 1).map((stripe) => {
    const [top, foot] = [stripe * 4 - 22, stripe * 4.16 - 23];
    const path = `M${top} 4.500H${top + 4}L${(foot + 4.16).toFixed(1)} 10.800H${foot.toFixed(1)}z`;
    return shape(path, stripe % 2 ? '#F4F2FF' : full);
  });
  const pane = (x: number) => box(x, 9, 14, 9, down('#FFE9B8', '#FFC86B'), 0.6);
  return `
    ${block(46, 19, light, dark, sign)}${pane(-20)}${pane(6)}${stroke('M-13 9V18M13 9V18', dark, 0.7)}${awning.join('')}`;
}

/** A field under glass, for the winter. */
export function hall([light, full]: Tones): string {
  const vault = 'M-42 20V11C-42 -14 42 -14 42 11V20';
  return `
    ${shape(`${vault}z`, down('#F4F2FF', light, full, '#12604A'))}${shape('M-40 19V13H40V19z', down('#5BE0A000', '#5BE0A0'))}
    ${stroke(`${vault}M-28 20V-1M-14 20V-6M0 20V-8M14 20V-6M28 20V-1M-41 8H41`, light, 1)}${stroke('M-43 20H43', '#F4F2FF', 1.8)}`;
}
