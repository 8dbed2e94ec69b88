/*
 * Draws one frame of a stadium lighting up, as SVG content for a board of 390 by 326. A frame
 * depends on its number alone: glow() turns it into the brightness of each floodlight, and the
 * mean of these decides how dark the stands and the pitch still are. The crowd and the pitch are
 * the same in every frame, so they are built once when the module loads. Scattered places come
 * from a fixed sequence instead of chance, which makes the frames repeatable.
 */
import { paint } from '../paint';

export const FRAMES = 28;

/** Foot of each floodlight, its height, and the frame in which it comes on. */
const floodlights = [
  { x: 34, y: 128, height: 96, on: 2 },
  { x: 356, y: 128, height: 96, on: 6 },
  { x: 118, y: 112, height: 70, on: 10 },
  { x: 272, y: 112, height: 70, on: 13 },
];

/** Spreads evenly without a visible order. */
const scattered = (index: number, step: number) => (index * step) % 1;

/** A lamp flickers once before it burns. */
function glow(frame: number, on: number): number {
  // A lamp with `on` at 2 shows 0.45, 0.1, 0.6 and 0.9 in frames 2 to 5 and burns fully from frame
  // 6. Before that the index is negative and finds nothing, which the next line turns into 0.
  const burning = [0.45, 0.1, 0.6, 0.9][frame - on] ?? 1;
  return frame < on ? 0 : burning;
}

/** Height of a stand's edge at x: the far stand bends towards both sides. */
const bend = (x: number, y: number, depth: number) => y + depth * ((x - 195) / 195) ** 2;

function tier(y: number, depth: number, colour: string): string {
  // The control point that makes the curve pass through y at the centre: for a y of 104 and a
  // depth of 22 the ends are at 126 and the control point at 82. The edge is then the same
  // parabola as bend(), which the crowd follows.
  const middle = 2 * y - bend(0, y, depth);
  return `<path d="M0 ${bend(0, y, depth)}Q195 ${middle} 390 ${bend(390, y, depth)}V326H0z" fill="${colour}"/>`;
}

const shirts = ['#F4F2FF', '#C8F542', '#9D8CFF', '#FF7CC4', '#63BCFF', '#FFB02E'];

/** Everybody in one colour of shirt is one path of dots, which is quickly drawn. */
const crowd = shirts
  .map((colour, shirt) => {
    // Indexes are interleaved by colour, so no two of the 624 people share one and the colours mix
    // over the whole stand.
    const people = Array.from({ length: 104 }, (_, person) => {
      const index = person * shirts.length + shirt;
      const x = 390 * scattered(index, 0.618034);
      // A line of no length is visible only through its round cap, as a dot 3 wide.
      return `M${x.toFixed(1)} ${bend(x, 126 + 62 * scattered(index, 0.754878), 22).toFixed(1)}h0`;
    });
    return `<path d="${people.join('')}" stroke="${colour}" stroke-opacity=".55" stroke-width="3" stroke-linecap="round"/>`;
  })
  .join('');

const pitch = `
  <path d="M62 206H328L470 326H-80z" fill="${paint('grass')}"/>
  <path d="M100 206h38L64 326H-12zM176 206h38L216 326h-76zM252 206h38L402 326h-76z" fill="#FFFFFF" fill-opacity=".08"/>
  <g fill="none" stroke="#FFFFFF" stroke-opacity=".75" stroke-width="1.6">
    <path d="M70 211H320L456 330M70 211L-66 330M-20 290H410M140 211L126 224H264L250 211"/>
    <ellipse cx="195" cy="290" rx="62" ry="20"/>
  </g>
  <path d="M170 211V196H220V211" fill="none" stroke="#FFFFFF" stroke-width="2.2"/>`;

function floodlight({ x, y, height, on }: (typeof floodlights)[number], frame: number): string {
  const light = glow(frame, on);
  const top = y - height;
  // Beams cross the middle a little: a lamp at 34 aims at 227.2.
  const target = 195 + (195 - x) * 0.2;
  const lamps = [-12, -4, 4, 12].flatMap((left) =>
    [0, 8].map((down) => `<circle cx="${x + left}" cy="${top + down}" r="3"/>`),
  );
  return `
    <path d="M${x} ${top}V${y + 10}" stroke="#0F0648" stroke-width="4"/>
    <rect x="${x - 18}" y="${top - 6}" width="36" height="20" rx="3" fill="#0F0648"/>
    <g fill="${light > 0 ? '#FFFFFF' : '#33279C'}">${lamps.join('')}</g>
    <path d="M${x - 16} ${top + 6}H${x + 16}L${target + 70} 300H${target - 70}z" fill="url(#beam)" opacity="${0.35 * light}"/>
    <circle cx="${x}" cy="${top + 4}" r="62" fill="url(#halo)" opacity="${light}"/>`;
}

/** Cameras in the stands, each for one frame, once the lights are on. */
function flashes(frame: number): string {
  // The last frame has no flashes, because the film rests on it.
  const seen = frame > 14 && frame < FRAMES - 1 ? 5 : 0;
  return Array.from({ length: seen }, (_, index) => {
    // Five numbers per frame keep the indexes apart: frame 15 uses 76 to 80, frame 16 starts at
    // 81.
    const x = 390 * scattered(frame * 5 + index + 1, 0.618034);
    const y = bend(x, 130 + 52 * scattered(frame * 7 + index, 0.754878), 22);
    return `<circle cx="${x}" cy="${y}" r="9" fill="url(#halo)"/><circle cx="${x}" cy="${y}" r="2" fill="#FFFFFF"/>`;
  }).join('');
}

/** A stadium whose floodlights come on one after the other. */
export function stadiumAtNight(frame: number): string {
  // From 0 in the first frame to 1 from frame 17 on, which takes the dark sheet's opacity from
  // 0.80 to 0.00. Lamps and flashes are drawn after that sheet and so are not dimmed by it.
  const light = floodlights.reduce((sum, { on }) => sum + glow(frame, on), 0) / floodlights.length;
  return `
    <linearGradient id="sky" x2="0" y2="1"><stop stop-color="#0F0648"/><stop offset="1" stop-color="#4A3BC4"/></linearGradient>
    <linearGradient id="beam" x2="0" y2="1"><stop stop-color="#FFFFFF"/><stop offset="1" stop-color="#FFFFFF" stop-opacity="0"/></linearGradient>
    <radialGradient id="halo"><stop stop-color="#FFFFFF"/><stop offset=".25" stop-color="#D9D4FA" stop-opacity=".55"/><stop offset="1" stop-color="#9D8CFF" stop-opacity="0"/></radialGradient>
    <rect width="390" height="326" fill="url(#sky)"/>
    ${tier(104, 22, '#1C1172')}${tier(120, 22, '#33279C')}${tier(154, 22, '#2A1F8C')}${crowd}
    ${tier(194, 10, '#190E66')}${pitch}
    <rect width="390" height="326" fill="#0B0436" fill-opacity="${(0.8 * (1 - light)).toFixed(2)}"/>
    ${floodlights.map((each) => floodlight(each, frame)).join('')}${flashes(frame)}`;
}
