import { seededRandom } from '../random';
import { badges } from './catalogue';

const hues = ['#7C66FF', '#EB4CA1', '#1396AA', '#469D34', '#D0740B', '#258CF4', '#EC555F', '#A669F7'];

export const draw = (width: number, height: number, content: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}" width="${2 * width}" height="${2 * height}">${content}</svg>`;

export function colours(id: string): [string, string] {
  const random = seededRandom(`colours/${id}`);
  const first = Math.floor(random() * hues.length);
  const second = (first + 1 + Math.floor(random() * (hues.length - 1))) % hues.length;
  return [hues[first] ?? '', hues[second] ?? ''];
}

const rims = ['#F4F2FF', '#D98A4B', '#C4C2E0', '#FFC93A', '#C8F542'];
const star = 'M0-7l2 5 5 .4-4 3.400 1.300 5L0 4l-4.300 2.800L-3 1.800-7-1.600l5-.4z';

/** On a band across the foot. */
function starsOf(level: number): string {
  const stars = Array.from(
    { length: level },
    (_, place) =>
      `<path fill="#FFC93A" transform="translate(${50 + (place - (level - 1) / 2) * 13} 66)" d="${star}"/>`,
  );
  return level ? `<path fill="#15095F" d="M0 56h100v20H0z"/>${stars.join('')}` : '';
}

/** A shield with one of four patterns; a higher level shows in its rim and its stars. */
export function badgePicture(id: string): string {
  const [ground, figure] = colours(id);
  const level = badges.find(({ item_id }) => item_id.replaceAll('-', '') === id)?.level ?? 0;
  const shield = 'M50 6c14 8 28 10 40 9 1 38-8 64-40 79C18 79 9 53 10 15c12 1 26-1 40-9z';
  const patterns = [
    `<path fill="${figure}" d="M40 0h20v100H40z"/>`,
    `<path fill="${figure}" d="M0 20l20-20 80 80-20 20z"/>`,
    `<path fill="${figure}" d="M0 40h100v20H0z"/>`,
    `<circle cx="50" cy="46" r="20" fill="${figure}"/><circle cx="50" cy="46" r="9" fill="${ground}"/>`,
  ];
  const pattern = patterns[Math.floor(seededRandom(`pattern/${id}`)() * patterns.length)];
  return draw(
    100,
    100,
    `<clipPath id="s"><path d="${shield}"/></clipPath><g clip-path="url(#s)"><path fill="${ground}" d="M0 0h100v100H0z"/>` +
      `${pattern}<path fill="#0F0648" opacity=".2" d="M50 0h50v100H50z"/>${starsOf(level)}</g>` +
      `<path fill="none" stroke="${rims[level]}" stroke-width="${level ? 6 : 4}" stroke-linejoin="round" d="${shield}"/>`,
  );
}

/** A disc on a ribbon. */
const medal = ([ribbon, disc]: [string, string], figure: string) =>
  draw(
    100,
    100,
    `<path fill="${ribbon}" d="M26 2h18l12 34H38zM74 2H56L44 36h18z"/>` +
      `<circle cx="50" cy="62" r="32" fill="#FFB02E"/><circle cx="50" cy="62" r="24" fill="${disc}"/>${figure}`,
  );

export const medalPicture = (id: string) =>
  medal(colours(id), '<path fill="#F4F2FF" d="M50 45l5 11 12 1-9 8 3 12-11-6-11 6 3-12-9-8 12-1z"/>');

/** "medal" and how many. */
export const medalsPicture = (name: string) =>
  medal(
    ['#EB4CA1', '#7C66FF'],
    `<text x="50" y="73" fill="#F4F2FF" font-size="32" font-family="sans-serif" font-weight="700" ` +
      `text-anchor="middle">${/\d+$/.exec(name)?.[0] ?? ''}</text>`,
  );
/** A ground in the evening, for whatever wants a picture that fills its frame. */
export function scenePicture(id: string): string {
  const [sky, lamp] = colours(id);
  const random = seededRandom(`scene/${id}`);
  const crowd = Array.from({ length: 260 }, () => {
    const [x, y] = [Math.round(random() * 300), Math.round(74 + random() * 44)];
    return `<circle cx="${x}" cy="${y}" r="1.4" fill="${random() > 0.8 ? lamp : '#F4F2FF'}"/>`;
  });
  const lights = [34, 266].map(
    (x) =>
      `<path stroke="#0F0648" stroke-width="4" d="M${x} 30v52"/><circle cx="${x}" cy="28" r="46" fill="url(#l)"/>` +
      `<path fill="#0F0648" d="M${x - 17} 17h34v22h-34z"/>` +
      `<path stroke="#FFFFFF" stroke-width="5" stroke-linecap="round" stroke-dasharray="0 8" d="M${x - 12} 23h26M${x - 12} 32h26"/>`,
  );
  return draw(
    300,
    200,
    `<defs><linearGradient id="g" x2="0" y2="1"><stop stop-color="#0F0648"/><stop offset=".6" stop-color="${sky}"/></linearGradient>` +
      '<radialGradient id="l"><stop stop-color="#FFFFFF" stop-opacity=".55"/><stop offset="1" stop-color="#FFFFFF" stop-opacity="0"/></radialGradient></defs>' +
      `<path fill="url(#g)" d="M0 0h300v200H0z"/><path fill="#1C1172" d="M0 70q150 12 300 0v60H0z"/><g opacity=".6">${crowd.join('')}</g>` +
      `<path fill="none" stroke="#0F0648" stroke-width="6" d="M0 94q150 12 300 0"/><path fill="none" stroke="${lamp}" stroke-width="2" d="M0 70q150 12 300 0"/>${lights.join('')}` +
      '<path fill="#176E4E" d="M0 124h300v76H0z"/><path fill="#1F8A60" d="M84 124h33L78 200H0zM150 124h33l39 76h-72z"/>' +
      '<path fill="none" stroke="#F4F2FF" stroke-width="2" d="M0 132h300M98 132l-16 18h136l-16-18M118 150q32 16 64 0"/>' +
      '<path fill="none" stroke="#FFFFFF" stroke-width="3" d="M128 132v-18h44v18"/>',
  );
}
