import { across, at, box, down, glow, oval, shape, stroke } from './canvas';

/** Buildings on a board of 100 by 60 around its middle. */

/** A stadium from outside, in three tones of one colour from light to dark. */
export function arena([light, full, dark]: readonly [string, string, string], field = '#1FA06A'): string {
  const pillars = Array.from({ length: 13 }, (_, pillar) => {
    const x = -45 + pillar * 7.5;
    const sag = Math.sqrt(1 - (x / 50) ** 2);
    return `M${x.toFixed(1)} ${(-8 + 9 * sag).toFixed(1)}L${(x * 0.96).toFixed(1)} ${(10 + 12 * sag).toFixed(1)}`;
  });
  const masts = [
    [-38, -12],
    [38, -12],
    [-26, -19],
    [26, -19],
  ].map(
    ([x = 0, y = 0]) =>
      `${stroke(`M${x} ${y + 4}V${y - 12}`, dark, 1)}${oval(x, y - 13, 8, 8, glow('#FFFFFFAA', '#FFFFFF00'))}${box(x - 4, y - 16, 8, 5, '#FFFFFF', 1)}`,
  );
  return `
    ${masts.slice(2).join('')}
    ${shape('M-50 -8V8C-48 26 48 26 50 8V-8z', across(full, full, dark))}
    ${stroke(pillars.join(''), light, 1.3)}
    ${shape('M-50 2C-48 18 48 18 50 2V5C48 21 -48 21 -50 5z', light)}
    ${oval(0, -8, 50, 15, down(light, full))}${oval(0, -7, 40, 10.5, dark)}${oval(0, -5.5, 32, 7, field)}
    ${stroke('M0 -12.300V1.300M-32 -5.500', '#FFFFFF99', 0.6)}<ellipse cx="0" cy="-5.500" rx="6" ry="1.600" fill="none" stroke="#FFFFFF99" stroke-width="0.600"/>
    ${masts.slice(0, 2).join('')}`;
}

/** A block with rows of lit windows; x 0 is its middle, y 20 its foot. */
export function block(width: number, height: number, colour: string, shade: string, sign = ''): string {
  const columns = Math.floor((width - 4) / 6);
  const windows = Array.from({ length: columns * Math.floor((height - 8) / 7) }, (_, index) => {
    const [column, row] = [index % columns, Math.floor(index / columns)];
    const lit = (index * 7 + row * 3) % 5 < 3;
    return box(
      -width / 2 + 3.5 + column * 6,
      24 - height + row * 7,
      3.6,
      3.6,
      lit ? '#FFE9A8' : '#0F064866',
      0.6,
    );
  });
  return `
    ${box(-width / 2, 20 - height, width, height, across(colour, shade), 1.5)}
    ${box(-width / 2 - 1, 19 - height, width + 2, 2.4, '#F4F2FF', 1)}${windows.join('')}${at(sign, 0, 16 - height)}`;
}
