/*
 * Composes night scenes as SVG markup from a size, a `Light` and a few positions. `farLamps`,
 * `blades`, `drops` and `lawn` make the parts that the exported scenes share, and heights are
 * mostly shares of the picture's height. Later pieces cover earlier ones, so the order within a
 * template decides what hides what. No state is shared; the scattered parts take their numbers
 * from `scattered` with a seed.
 */
import { across, at, blurred, box, down, faded, glow, lit, oval, scattered, shape, stroke } from './canvas';
import { ball, shadow } from './props';
import { haze, stadium } from './stadium';

/** Corners of a ground at night, close by. Each of the app's areas has its own light. */
interface Light {
  /** From the sky down to where the light stands. */
  sky: [string, string, string];
  /**
   * Must be a hex colour of six digits: `tunnel` appends two more for the opacity, as in
   * #FFB02E88.
   */
  lamp: string;
}

/**
 * `satisfies` checks the entries yet keeps their keys, so `lights.game` is known to exist.
 */
export const lights = {
  auctions: { sky: ['#160A33', '#4B2212', '#A85A0C'], lamp: '#FFB02E' },
  season: { sky: ['#081A33', '#0C4038', '#138055'], lamp: '#5BE39A' },
  creators: { sky: ['#0B0E45', '#12307F', '#1F66C8'], lamp: '#63BCFF' },
  game: { sky: ['#0F0648', '#35189A', '#7434E0'], lamp: '#C39BFF' },
} satisfies Record<string, Light>;

/** Lamps far behind what the eye looks at. */
function farLamps(width: number, height: number, { lamp }: Light, seed: number, size = 4): string {
  // Three numbers for each of the 40 spots: across, down and luck, read as shares from 0 to 1.
  const chance = scattered(120, seed);
  const spots = Array.from({ length: 40 }, (_, spot) => {
    const [x = 0, y = 0, luck = 0] = chance.slice(spot * 3);
    // Luck sets size and brightness together, so larger lamps also shine more. With size 4, a luck
    // of 0.8 gives a radius of 4.16, an opacity of 0.26 and white in place of the lamp's colour.
    const radius = size * (0.4 + luck * 0.8);
    return faded(
      oval(x * width, (0.35 + y * 0.6) * height, radius, radius, luck > 0.7 ? '#FFFFFF' : lamp),
      0.1 + luck * 0.2,
    );
  });
  return lit(blurred(spots.join(''), 0.5));
}

const greens = ['#136B4A', '#1B8A5A', '#0F5F45', '#1F9A66', '#0C4F3B', '#17784F', '#5FD69A'];

/** Blades between two heights, longer towards the viewer. */
function blades(width: number, top: number, bottom: number, seed: number, longest = 9): string {
  // Density follows the width: 200 units get 440 blades, however high the strip is.
  const count = Math.round(width * 2.2);
  const chance = scattered(count * 3, seed);
  return Array.from({ length: count }, (_, blade) => {
    // Here `across` is a share of the width and hides the imported gradient helper of that name.
    const [across = 0, , lean = 0] = chance.slice(blade * 3);
    // From the far ones to those that stand before them.
    const depth = blade / count;
    // `longest` is added to a base of 2: with 9, blades grow from 2 at the far edge to almost 11
    // at the near one.
    const [x, y, length] = [across * width, top + (bottom - top) * depth, 2 + longest * depth];
    const tip = `${(x + (lean - 0.5) * length).toFixed(1)} ${(y - length).toFixed(1)}`;
    // The number that bends the blade also picks its colour, so blades of one colour lean alike. A
    // lean of 0.9 gives index 6, the palest, with the tip 0.4 of the length to the right. The
    // fallback covers an index past the end.
    const colour = greens[Math.floor(lean * greens.length)] ?? greens[0];
    return `<path d="M${(x - 0.6 - depth).toFixed(1)} ${y.toFixed(1)}L${tip}L${(x + 0.6 + depth).toFixed(1)} ${y.toFixed(1)}z" fill="${colour}"/>`;
  }).join('');
}

/**
 * The first `count` numbers are positions across, the second half the matching heights. The map
 * runs over both halves, so the second one yields empty strings.
 */
const drops = (width: number, top: number, bottom: number, count: number, seed: number) =>
  lit(
    scattered(count * 2, seed)
      .map((x, drop, all) =>
        drop < count
          ? oval(x * width, top + (all[count + drop] ?? 0) * (bottom - top), 0.9, 0.9, '#FFFFFF')
          : '',
      )
      .join(''),
    0.7,
  );

const lawn = (width: number, height: number, horizon: number) =>
  box(0, horizon, width, height - horizon, down('#0B4A3A', '#17704D', '#0B3B33'));

/** A ball in the rain, the eye close to the ground. */
export function wetBall(width: number, height: number, light: Light, x: number, size: number): string {
  // `foot` is where the ball touches the grass. Its drawing is 96 wide, so at size 48 it is scaled
  // by 0.5 and its middle set 24 above `foot`.
  const [horizon, foot] = [height * 0.6, height * 0.9];
  const chance = scattered(80, 13);
  const rain = Array.from(
    { length: 40 },
    (_, drop) => `M${(chance[drop] ?? 0) * width} ${(chance[drop + 40] ?? 0) * height}l-2 9`,
  );
  // Grass is laid twice, up to `foot` before the ball and from just below it afterwards, longer
  // and past the lower edge. That way the ball stands in the grass and not on top of it.
  return `${box(0, 0, width, height, down(...light.sky))}${farLamps(width, horizon, light, 4)}
    ${haze(x, horizon, width * 0.45, light.lamp, 0.9, 0.6)}${lawn(width, height, horizon)}${blades(width, horizon + 1, foot, 6)}
    ${lit(oval(x, foot, size * 1.4, size * 0.2, glow('#FFFFFFAA', '#FFFFFF00')), 0.6)}${at(`${shadow(46, 46, 0.7)}${ball}`, x, foot - size * 0.5, size / 96)}
    ${blades(width, foot + 2, height * 1.08, 9, 12)}${drops(width, horizon, height, 60, 11)}${faded(stroke(rain.join(''), '#FFFFFF', 0.6), 0.35)}`;
}

/** From behind the goal: cords before a ground out of focus. */
export function behindTheNet(width: number, height: number, light: Light, mesh = 26): string {
  // Starts one mesh left of the picture and ends beyond its right edge, so that the shifted rows
  // leave no gap. A width of 260 with mesh 26 gives 13 columns, from x -26 to 286.
  const cords = Array.from({ length: Math.ceil(width / mesh) + 3 }, (_, cord) => {
    const x = (cord - 1) * mesh;
    return Array.from({ length: Math.ceil(height / mesh) + 1 }, (_, row) => {
      // Odd rows move by half a mesh, so the upright cord of one cell ends where cells of the next
      // row begin. Without this the hexagons would not close.
      const [top, side] = [row * mesh, row % 2 ? mesh / 2 : 0];
      return `M${x + side} ${top}L${x + side + mesh / 2} ${top + mesh * 0.3}V${top + mesh}M${x + side + mesh / 2} ${top + mesh * 0.3}L${x + side + mesh} ${top}`;
    }).join('');
  });
  const horizon = height * 0.62;
  return `${box(0, 0, width, height, down(...light.sky))}${blurred(lawn(width, height, horizon), 6)}${farLamps(width, horizon, light, 8)}
    ${haze(width / 2, horizon, width * 0.6, light.lamp, 0.7, 0.6)}${faded(stroke(cords.join(''), '#FFFFFF', 1.5), 0.5)}`;
}

/** Where the lines meet, with the flag in the wind. */
export function corner(width: number, height: number, light: Light, x: number, tall: number): string {
  // Pole, arc and both lines start from this height; moving one of them alone would pull the
  // corner apart.
  const foot = height * 0.84;
  const top = foot - tall;
  // The lines end a tenth of the width outside the picture, so their ends stay hidden. The flag
  // grows with the pole: at `tall` 100 it reaches 55 to the side.
  return `${box(0, 0, width, height, down(...light.sky))}${farLamps(width, height * 0.6, light, 3)}${haze(x, height * 0.6, width * 0.6, light.lamp, 0.8, 0.7)}
    ${lawn(width, height, height * 0.64)}${blades(width, height * 0.65, height * 1.04, 5)}
    ${stroke(`M${x} ${foot}L${width * 1.1} ${height * 0.72}M${x} ${foot}L${-width * 0.1} ${height * 0.74}`, '#F4F2FFDD', 3)}
    <path d="M${x - 34} ${foot - 6}Q${x} ${foot - 22} ${x + 34} ${foot - 6}" fill="none" stroke="#F4F2FF" stroke-opacity=".85" stroke-width="2.500"/>
    ${stroke(`M${x} ${foot}V${top}`, '#FFE9B8', 3)}
    ${shape(`M${x + 1} ${top}C${x + tall * 0.2} ${top - 5} ${x + tall * 0.35} ${top + 8} ${x + tall * 0.55} ${top + 2}V${top + tall * 0.34}C${x + tall * 0.35} ${top + tall * 0.4} ${x + tall * 0.2} ${top + tall * 0.28} ${x + 1} ${top + tall * 0.36}z`, across('#FFD95A', '#F09A1E', '#FFD95A', '#D9780E'))}`;
}

/** The way out to the pitch; `y` is the height of its far end's middle, `far` that end's part of the width. */
export function tunnel(width: number, height: number, light: Light, y: number, far: number): string {
  // The opening's half height is 0.36 of its width, which makes it 1 to 0.72, just like the 250 by
  // 180 of the stadium set into it. Changing one without the other would leave bars at the sides.
  const [x, half, up] = [width / 2, (width * far) / 2, width * far * 0.36];
  const [left, right, top, bottom] = [x - half, x + half, y - up, y + up];
  const [deep, middle, bright] = light.sky;
  // Each rib lies between the far opening at 0 and the picture's edge at 1. With `left` at 140, a
  // rib at 0.5 has its left side at 70. The growing steps give the depth, as do strokes that
  // thicken towards the viewer.
  const ribs = [0.1, 0.27, 0.5, 0.8].map((near) => {
    const frame = [
      left * (1 - near),
      right + (width - right) * near,
      top * (1 - near),
      bottom + (height - bottom) * near,
    ];
    const [l = 0, r = 0, t = 0, b = 0] = frame;
    return `${stroke(`M${l} ${b}V${t}H${r}V${b}`, light.lamp, 0.8 + near)}${stroke(`M${l + (r - l) * 0.3} ${t}H${l + (r - l) * 0.7}`, '#FFFFFF', 1.5 + near * 4)}`;
  });
  // The stadium goes in after walls and ribs, and the glow and the light on the floor come last,
  // so that they spill from the opening over the tunnel.
  return `${box(0, 0, width, height, deep)}
    ${shape(`M0 0H${width}L${right} ${top}H${left}z`, down(deep, middle))}${shape(`M0 ${height}H${width}L${right} ${bottom}H${left}z`, down(bright, middle, deep))}
    ${shape(`M0 0L${left} ${top}V${bottom}L0 ${height}z`, across(deep, middle))}${shape(`M${width} 0L${right} ${top}V${bottom}L${width} ${height}z`, across(middle, deep))}
    ${faded(ribs.join(''), 0.5)}
    <svg x="${left}" y="${top}" width="${2 * half}" height="${2 * up}" viewBox="0 0 250 180">${stadium(250, 180, 100)}</svg>
    ${stroke(`M${left} ${bottom}V${top}H${right}V${bottom}`, '#FFFFFF', 2)}
    ${lit(oval(x, y, half * 2.2, up * 2.2, glow(`${light.lamp}88`, `${light.lamp}44`, `${light.lamp}00`)))}
    ${lit(shape(`M${left} ${bottom}H${right}L${width * 0.9} ${height}H${width * 0.1}z`, down('#FFFFFF88', `${light.lamp}22`, `${light.lamp}00`)), 0.6)}`;
}

/** The substitutes' seats under their roof. */
export function bench(width: number, height: number, light: Light): string {
  const [top, foot] = [height * 0.34, height * 0.84];
  const seats = Array.from({ length: 9 }, (_, seat) => {
    // Nine steps share 0.88 of the width, each a little wider than a seat: at width 300 a step is
    // 29.3 and a seat 24.6.
    const x = width * 0.06 + (seat * width * 0.88) / 9;
    const wide = width * 0.082;
    return `${box(x, foot - height * 0.36, wide, height * 0.23, down(light.lamp, light.sky[2]), 5)}${box(x - 1, foot - height * 0.15, wide + 2, height * 0.07, light.lamp, 3)}`;
  });
  // The lawn begins at 0.8 of the height and the shelter reaches down to 0.84, so it stands on
  // grass and not on the horizon.
  return `${box(0, 0, width, height, down(...light.sky))}${farLamps(width, height * 0.4, light, 7)}${haze(width / 2, height * 0.5, width * 0.6, light.lamp, 0.6, 0.5)}
    ${lawn(width, height, height * 0.8)}${box(width * 0.03, top, width * 0.94, foot - top, down('#0F0648', '#1C1172'), 8)}${seats.join('')}
    ${shape(`M${width * 0.01} ${top + 8}C${width * 0.02} ${top - 14} ${width * 0.08} ${top - 18} ${width * 0.12} ${top - 18}H${width * 0.88}C${width * 0.92} ${top - 18} ${width * 0.98} ${top - 14} ${width * 0.99} ${top + 8}z`, across('#FFFFFF55', '#FFFFFF22', '#FFFFFF66', '#FFFFFF22'))}
    ${stroke(`M${width * 0.01} ${top + 8}H${width * 0.99}`, '#FFFFFFCC', 2)}${stroke(`M0 ${height * 0.93}H${width}`, '#F4F2FFCC', 3)}`;
}
