import { colours, draw } from './pictures';

/** Floodlights over a pitch. */
export function roomPicture(id: string): string {
  const [sky, light] = colours(id);
  const lamps = [40, 120, 200, 280].map(
    (x) =>
      `<path fill="${light}" opacity=".35" d="M${x} 30l-60 150h120z"/><circle cx="${x}" cy="30" r="9" fill="#F4F2FF"/>`,
  );
  return draw(
    320,
    320,
    `<path fill="#0E082D" d="M0 0h320v320H0z"/><path fill="${sky}" opacity=".5" d="M0 0h320v190H0z"/>` +
      `${lamps.join('')}<path fill="#169C59" d="M0 190h320v130H0z"/>` +
      '<ellipse cx="160" cy="255" rx="70" ry="26" fill="none" stroke="#F4F2FF" stroke-width="4"/>',
  );
}

/** A cup in the colours of what it stands for. */
export function prizePicture(id: string): string {
  const [bowl, base] = colours(id);
  return draw(
    100,
    100,
    '<path fill="none" stroke="#FFB02E" stroke-width="6" d="M28 24H12c0 20 6 28 20 30M72 24h16c0 20-6 28-20 30"/>' +
      `<path fill="#FFB02E" d="M26 14h48c0 34-8 50-24 50S26 48 26 14z"/><path fill="${bowl}" d="M42 14h16c0 30-2 44-8 44s-8-14-8-44z"/>` +
      `<path fill="#FFB02E" d="M46 62h8v14h-8z"/><path fill="${base}" d="M30 76h40v12H30z"/>`,
  );
}
