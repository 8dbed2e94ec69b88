/** Fills are written as names that hold their colours, `url(#down_7C66FF_A24BFF)`, and defined where they are used. */
const directions = {
  down: 'linearGradient x2="0" y2="1"',
  across: 'linearGradient',
  slant: 'linearGradient x2="1" y2="1"',
  glow: 'radialGradient',
};

type Direction = keyof typeof directions;

const gradient =
  (direction: Direction) =>
  (...colours: string[]) =>
    `url(#${direction}_${colours.map((colour) => colour.slice(1)).join('_')})`;

/** Each takes any number of colours, evenly spaced; the last two of eight digits are the opacity. */
export const down = gradient('down');
export const across = gradient('across');
export const slant = gradient('slant');
/** From the middle outwards. */
export const glow = gradient('glow');

function stop(colour: string, at: number, all: string[]): string {
  const opacity = colour.length > 6 ? Number.parseInt(colour.slice(6), 16) / 255 : 1;
  return `<stop offset="${at / (all.length - 1)}" stop-color="#${colour.slice(0, 6)}" stop-opacity="${opacity.toFixed(3)}"/>`;
}

function definition(name: string): string {
  const [kind = '', ...values] = name.split('_');
  if (kind === 'blur') {
    return `<filter id="${name}" x="-60%" y="-60%" width="220%" height="220%"><feGaussianBlur stdDeviation="${values.join('.')}"/></filter>`;
  }
  if (!(kind in directions)) return '';
  const element = directions[kind as Direction];
  return `<${element} id="${name}">${values.map(stop).join('')}</${element.split(' ')[0]}>`;
}

export const blurred = (content: string, radius: number) =>
  `<g filter="url(#blur_${String(radius).replace('.', '_')})">${content}</g>`;

/** The content with all the fills that it names. */
export function defined(content: string): string {
  const names = new Set([...content.matchAll(/url\(#(\w+)\)/g)].map((match) => match[1] ?? ''));
  return [...names].map(definition).join('') + content;
}

export const at = (content: string, x: number, y: number, scale = 1, degrees = 0) =>
  `<g transform="translate(${x} ${y}) rotate(${degrees}) scale(${scale})">${content}</g>`;

/** Brightens what lies below, as light does, where a plain colour would grey it. */
export const lit = (content: string, strength = 1) =>
  `<g style="mix-blend-mode:screen" opacity="${strength}">${content}</g>`;

export const faded = (content: string, opacity: number) => `<g opacity="${opacity}">${content}</g>`;

export const box = (x: number, y: number, width: number, height: number, fill: string, corner = 0) =>
  `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="${corner}" fill="${fill}"/>`;

export const oval = (x: number, y: number, across: number, high: number, fill: string) =>
  `<ellipse cx="${x}" cy="${y}" rx="${across}" ry="${high}" fill="${fill}"/>`;

export const shape = (path: string, fill: string) => `<path d="${path}" fill="${fill}"/>`;

export const stroke = (path: string, colour: string, width: number) =>
  `<path d="${path}" fill="none" stroke="${colour}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"/>`;

export interface Lettering {
  fill?: string;
  font?: 'Anton' | 'Teko';
  weight?: 400 | 500 | 600 | 700;
  anchor?: 'start' | 'middle' | 'end';
  spacing?: number;
}

/** A line of text with its baseline at y. */
export function words(text: string, x: number, y: number, size: number, look: Lettering = {}): string {
  if (!text) return '';
  const { fill = '#F4F2FF', font = 'Teko', weight = 600, anchor = 'start', spacing = 0 } = look;
  const letters = `font-family="${font}" font-weight="${font === 'Anton' ? 400 : weight}" font-size="${size}"`;
  return `<text x="${x}" y="${y}" ${letters} letter-spacing="${spacing}" text-anchor="${anchor}" fill="${fill}">${text}</text>`;
}

/** The same numbers between 0 and 1 in every run. */
export function scattered(count: number, seed = 1): number[] {
  let state = seed * 7919;
  return Array.from({ length: count }, () => {
    state = (state * 48271) % 2147483647;
    return state / 2147483647;
  });
}
