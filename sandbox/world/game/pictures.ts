import { seededRandom } from '../random';
import { structures } from './catalogue';

const hues = ['#7C66FF', '#EB4CA1', '#1396AA', '#469D34', '#D0740B', '#258CF4', '#EC555F', '#A669F7'];

export const draw = (width: number, height: number, content: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}" width="${2 * width}" height="${2 * height}">${content}</svg>`;

export function colours(id: string): [string, string] {
  const random = seededRandom(`colours/${id}`);
  const first = Math.floor(random() * hues.length);
  const second = (first + 1 + Math.floor(random() * (hues.length - 1))) % hues.length;
  return [hues[first] ?? '', hues[second] ?? ''];
}

/** A shield with one of four patterns. */
export function badgePicture(id: string): string {
  const [ground, figure] = colours(id);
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
    `<clipPath id="s"><path d="${shield}"/></clipPath><g clip-path="url(#s)">` +
      `<path fill="${ground}" d="M0 0h100v100H0z"/>${pattern}</g>` +
      `<path fill="none" stroke="#F4F2FF" stroke-width="4" stroke-linejoin="round" d="${shield}"/>`,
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

const grass = '#169C59';

/** The higher the level, the more floors. */
function house(level: number, [wall, roof]: [string, string]): string {
  const top = 104 - 16 * level;
  const windows = Array.from(
    { length: level },
    (_, floor) =>
      `<path stroke="#FFE1A1" stroke-width="6" stroke-dasharray="8 8" d="M64 ${104 - 16 * floor}h74"/>`,
  );
  return (
    `<path fill="${wall}" d="M56 ${top}h88v${120 - top}H56z"/><path fill="${roof}" d="M48 ${top}l52-22 52 22z"/>` +
    `${windows.join('')}<path fill="${grass}" d="M10 118h180v8H10z"/>`
  );
}

/** The higher the level, the more tiers, under four floodlights. */
function bowl(level: number, [seats, others]: [string, string]): string {
  const tiers = Array.from({ length: level }, (_, tier) => {
    const ring = `cx="100" cy="${90 - 9 * tier}" rx="${62 + 6 * tier}" ry="${22 + 2 * tier}"`;
    return `<ellipse ${ring} fill="none" stroke="${tier % 2 ? others : seats}" stroke-width="11"/>`;
  });
  const masts = [18, 60, 140, 182].map(
    (x) =>
      `<path stroke="#BDB6EE" stroke-width="2" d="M${x} 84V22"/>` +
      `<path fill="#F4F2FF" d="M${x - 9} 10h18v12h-18z"/><circle fill="#F4F2FF" opacity=".18" cx="${x}" cy="16" r="17"/>`,
  );
  return (
    `${masts.join('')}${tiers.reverse().join('')}<ellipse cx="100" cy="92" rx="54" ry="17" fill="${grass}"/>` +
    '<path stroke="#F4F2FF" stroke-width="2" d="M100 75v34" fill="none"/>' +
    '<ellipse cx="100" cy="92" rx="11" ry="4" fill="none" stroke="#F4F2FF" stroke-width="2"/>'
  );
}

export function structurePicture(id: string): string {
  const item = structures.find(({ item_id }) => item_id.replaceAll('-', '') === id);
  const { type = 'stadium', level = 1 } = item?.category ?? {};
  return draw(200, 130, (type === 'stadium' ? bowl : house)(level, colours(id)));
}

/** A ground in the evening, for whatever wants a picture that fills its frame. */
export function scenePicture(id: string): string {
  const [sky, glow] = colours(id);
  const random = seededRandom(`scene/${id}`);
  const crowd = Array.from(
    { length: 60 },
    () => `<circle cx="${Math.round(random() * 300)}" cy="${Math.round(96 + random() * 34)}" r="3"/>`,
  );
  const moon = Math.round(40 + random() * 220);
  return draw(
    300,
    200,
    `<defs><linearGradient id="g" x2="0" y2="1"><stop stop-color="#0F0648"/><stop offset="1" stop-color="${sky}"/>` +
      `</linearGradient></defs><path fill="url(#g)" d="M0 0h300v200H0z"/>` +
      `<circle cx="${moon}" cy="46" r="24" fill="${glow}" opacity=".8"/>` +
      `<path fill="#251A86" d="M0 96l150-12 150 12v40H0z"/><g fill="#F4F2FF" opacity=".55">${crowd.join('')}</g>` +
      `<path fill="${grass}" d="M0 134h300v66H0z"/>` +
      '<path fill="none" stroke="#F4F2FF" stroke-width="3" d="M0 152h300M150 152v48M110 200a40 22 0 0 1 80 0"/>',
  );
}
