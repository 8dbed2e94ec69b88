import { seededRandom } from '../random';
import { colours, draw } from './pictures';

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
