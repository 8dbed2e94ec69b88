/** The product's marks: a ball and the shiver of an auction, in violet and lime. */
import { type Drawings, picture } from './drawing';
import { svg } from './paint';

const LIME = '#C8F542';
const VIOLET = ['#7C66FF', '#A24BFF'] as const;
const LIGHT = '#F4F2FF';
const DARK = '#15095F';

const BOLT = 'M60 14 L30 56 H48 L40 88 L72 44 H53 Z';

const mark = (ring: string) => `
    <circle cx="50" cy="50" r="37" fill="none" stroke="${ring}" stroke-opacity="0.35" stroke-width="5"/>
    <path d="${BOLT}" fill="${LIME}" stroke="${DARK}" stroke-width="4" stroke-linejoin="round"/>`;

function badge(ring = LIGHT): string {
  return `
    <defs>
      <linearGradient id="violet" x1="0" y1="0" x2="1" y2="1">
        <stop offset="0" stop-color="${VIOLET[0]}"/><stop offset="1" stop-color="${VIOLET[1]}"/>
      </linearGradient>
    </defs>
    <rect width="100" height="100" rx="24" fill="url(#violet)"/>${mark(ring)}`;
}

/** "Brivolo" in strokes of one width; x grows with each letter, the baseline is at 78. */
const LETTERS = [
  'M0 22 V78 M0 22 H16 a13 13 0 0 1 0 26 H0 M16 48 H20 a15 15 0 0 1 0 30 H0',
  'M54 42 V78 M54 58 a16 16 0 0 1 18 -16',
  'M90 44 V78 M90 24 V25',
  'M108 44 L122 78 L136 44',
  'M170 43 a17.5 17.5 0 1 0 0.1 0 Z',
  'M206 20 V78',
  'M242 43 a17.5 17.5 0 1 0 0.1 0 Z',
];

function wordmark(colour: string): string {
  return `<path d="${LETTERS.join(' ')}" fill="none" stroke="${colour}" stroke-width="11"
    stroke-linecap="round" stroke-linejoin="round"/>`;
}

function withName(colour: string): string {
  return svg(390, 100, `${badge(colour)}<g transform="translate(122 0)">${wordmark(colour)}</g>`);
}

export const lightLogos: Drawings = {
  brivolo_logo: picture(svg(100, 100, badge()), 360),
  brivolo_logo_with_text: picture(withName(LIGHT), 780),
  logo_icon: picture(svg(100, 100, `<path d="${BOLT}" fill="${LIME}"/>`), 150),
};

export const darkLogos: Drawings = {
  brivolo_logo: picture(svg(100, 100, badge(DARK)), 360),
  brivolo_logo_with_text: picture(withName(DARK), 780),
};

/** What the phones' systems draw; they round the corners, or cut a circle out of the middle. */
export const systemIcons: Drawings = {
  app_icon: picture(svg(100, 100, badge().replace('rx="24"', 'rx="0"')), 1024),
  android_icon: picture(
    svg(100, 100, `<g transform="translate(12.5 12.5) scale(0.75)">${mark(LIGHT)}</g>`),
    1024,
  ),
  notification_icon: picture(svg(100, 100, `<path d="${BOLT}" fill="#FFFFFF"/>`), 96),
};
