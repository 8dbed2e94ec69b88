/*
 * Builds the SVG markup of a floodlit football ground from small functions that return strings.
 * stadium() puts them together: it derives their measures from the picture's width, height and
 * kerb, and the order in which it joins the strings decides what covers what. The goal and the
 * pitch are placed in field coordinates through a projection, while the other pieces work in px of
 * the picture. Nothing is kept between calls.
 */
import { at, blurred, box, down, faded, glow, lit, oval, scattered, shape, stroke } from './canvas';
import { football, fromStand, type Projection, standardField } from './field';

/** A stadium at night: what most of the app's scenes are made of. */

export const night = (width: number, height: number, colours = ['#0F0648', '#1C1172', '#33279C']) =>
  box(0, 0, width, height, down(...colours));

/** A soft coloured light in the air. */
export const haze = (x: number, y: number, radius: number, colour: string, opacity = 0.6, flat = 1) =>
  lit(oval(x, y, radius, radius * flat, glow(colour, `${colour}77`, `${colour}22`, `${colour}00`)), opacity);

/** From a lamp at x, y to a lit place `reach` px wide. */
export function beam(x: number, y: number, toX: number, toY: number, reach: number, opacity = 0.3): string {
  // The cone is 10 px wide at the lamp and `reach` px wide at toY, centred on toX there.
  const cone = `M${x - 5} ${y}L${x + 5} ${y}L${toX + reach / 2} ${toY}L${toX - reach / 2} ${toY}z`;
  return lit(blurred(shape(cone, down('#FFFFFF', '#C9BFFF55', '#C9BFFF00')), 6), opacity);
}

/** A panel of lamps on a mast; x, y is the panel's middle. */
export function floodlight(x: number, y: number, size: number, lean = 0, foot = 300): string {
  // Four columns and three rows, 11 apart and centred on 0, 0. The outermost lamps end at 20.7 and
  // 15.2, inside the panel's half width of 24 and half height of 18.
  const lamps = Array.from({ length: 12 }, (_, lamp) => {
    const [column, row] = [lamp % 4, Math.floor(lamp / 4)];
    return oval(-16.5 + column * 11, -11 + row * 11, 4.2, 4.2, glow('#FFFFFF', '#FFFFFF', '#DDD5FF'));
  });
  const panel = `${box(-24, -18, 48, 36, '#120750', 5)}${lamps.join('')}`;
  const light = oval(0, 0, 95, 95, glow('#FFFFFFDD', '#C9BFFF66', '#9D8CFF22', '#9D8CFF00'));
  // The whole lamp is scaled by size / 48 at the end, so the foot is divided by that first and
  // stays in px of the scene: at size 96 a foot of 300 becomes 150 here and 300 again when drawn.
  const mast = stroke(`M-3 18L-5 ${foot / (size / 48)}M3 18L5 ${foot / (size / 48)}`, '#120750', 3);
  // Only the light and the panel lean; the mast stays outside the inner group. The faint second
  // light on top lets the glare spill over the panel.
  return at(`${mast}${at(light + panel + faded(light, 0.45), 0, 0, 1, lean)}`, x, y, size / 48);
}

const fans = ['#9D8CFF', '#F4F2FF', '#7C66FF', '#C8F542', '#5C4BD0', '#BDB6EE', '#EB4CA1'];

/** Specks of people between two heights. */
export function crowd(width: number, top: number, bottom: number, seed = 3): string {
  const rows = Math.round((bottom - top) / 4);
  const seats = Math.round(width / 4.5);
  // Two numbers for each seat: the first half decides whether somebody sits there, the second half
  // how they look.
  const chance = scattered(rows * seats * 2, seed);
  return chance
    .slice(0, rows * seats)
    .map((luck, seat) => {
      if (luck > 0.7) return '';
      const tone = chance[rows * seats + seat] ?? 0;
      const [row, column] = [Math.floor(seat / seats), seat % seats];
      // The cube favours the front of the list, so the order of `fans` matters: a tone of 0.5
      // gives 0.875 and the first colour, 0.9 gives 5.1 and the sixth. The last one needs a tone
      // of about 0.95.
      const colour = fans[Math.floor(tone * tone * tone * fans.length)] ?? '#9D8CFF';
      // Odd rows move by about half a seat, and luck, at most 0.7 here, breaks up the grid.
      const x = column * 4.5 + (row % 2) * 2.2 + luck;
      return `<circle cx="${x.toFixed(1)}" cy="${top + row * 4 + 2}" r="${(0.9 + tone * 0.5).toFixed(1)}" fill="${colour}" opacity="${(0.25 + tone * 0.5).toFixed(2)}"/>`;
    })
    .join('');
}

/** Two tiers of seats with a lit parapet between them; the roof hangs above. */
export function stand(width: number, top: number, bottom: number, bend = 18, seed = 3): string {
  const middle = top + (bottom - top) * 0.48;
  // `bend` is the offset of the curve's control point, so an edge sinks by only half of it in the
  // middle. That is why the crowd is drawn down to bottom + bend / 2.
  const tier = (from: number, to: number) =>
    `M0 ${from}Q${width / 2} ${from + bend} ${width} ${from}V${to}Q${width / 2} ${to + bend} 0 ${to}z`;
  // The crowd comes straight after the seats, so that the parapet, the roof's edge and the lower
  // wall cover the specks that reach into them.
  return `
    ${shape(tier(top, bottom), down('#1C1172', '#2B1F8F'))}
    ${crowd(width, top + 12, bottom + bend / 2, seed)}
    ${shape(tier(middle, middle + 7), '#120750')}
    ${stroke(`M0 ${middle}Q${width / 2} ${middle + bend} ${width} ${middle}`, '#7C66FF', 1.4)}
    ${shape(tier(top - 14, top + 6), '#0F0648')}
    ${stroke(`M0 ${top + 6}Q${width / 2} ${top + 6 + bend} ${width} ${top + 6}`, '#9D8CFF', 1.6)}
    ${shape(tier(bottom - 8, bottom + 4), '#120750')}
    ${stroke(`M0 ${bottom - 8}Q${width / 2} ${bottom - 8 + bend} ${width} ${bottom - 8}`, '#C8F542', 1.2)}`;
}

export const turf = ['#1B7A55', '#176E4E'] as const;
export const violetTurf = ['#3A2BB0', '#33279C'] as const;

/** An upright goal at the far or the near end, with its net. */
export function goal(project: Projection, along = -52.5): string {
  const [left, y] = project([-3.66, along]);
  const [right] = project([3.66, along]);
  // Measured after projection, so the goal's height, net and line widths shrink with its distance.
  const width = right - left;
  // A third of the width is a goal's true height, 2.44 m to 7.32 m. The cords end above the
  // ground: at a width of 90 the bar is 30 up and the cords stop 8.1 up.
  const [top, net] = [y - width / 3, width * 0.09];
  const mesh = Array.from({ length: 9 }, (_, cord) => {
    const x = left + (width * (cord + 0.5)) / 9;
    return `M${x} ${top}V${y - net}`;
  });
  const rows = Array.from({ length: 4 }, (_, row) => `M${left} ${top + (row * width) / 12}H${right}`);
  return `${stroke([...mesh, ...rows].join(''), '#FFFFFF55', width * 0.008)}
    ${stroke(`M${left} ${y}V${top}H${right}V${y}`, '#FFFFFF', width * 0.035)}`;
}

export function pitch(project: Projection, grass: readonly [string, string] = turf, lines = '#F4F2FFCC') {
  return (
    football(project, { lines, thickness: 0.3, grass }, { ...standardField, goal: 0 }, 30) + goal(project)
  );
}

/** The whole of it, across the width: sky, floodlights, stand and field, whose grass begins at `kerb`. */
export function stadium(
  width: number,
  height: number,
  kerb: number,
  grass: readonly [string, string] = turf,
): string {
  // The near edge lies below the picture and is wider than it, so the front of the field is cut
  // off. With a height of 400 and a kerb of 150, the far edge is at 175 and the near one at 448.
  const view = fromStand({
    x: width / 2,
    near: { y: height * 1.12, width: width * 1.5 },
    far: { y: kerb + (height - kerb) * 0.1, width: width * 0.62 },
  });
  const lampY = kerb * 0.2;
  // The inner svg cuts off whatever the pitch draws above the kerb. Its viewBox equals its own
  // place and size, so coordinates inside it are still those of the scene.
  return `
    ${night(width, height)}
    ${haze(width / 2, kerb, width * 0.7, '#7C66FF', 0.7, 0.6)}
    ${floodlight(width * 0.1, lampY, width * 0.09, -8)}${floodlight(width * 0.9, lampY, width * 0.09, 8)}
    ${stand(width, kerb * 0.45, kerb, width * 0.04)}
    <svg y="${kerb}" width="${width}" height="${height - kerb}" viewBox="0 ${kerb} ${width} ${height - kerb}">${pitch(view, grass)}</svg>
    ${beam(width * 0.1, lampY, width * 0.5, height, width * 0.5, 0.35)}
    ${beam(width * 0.9, lampY, width * 0.5, height, width * 0.5, 0.35)}
    ${box(0, kerb, width, height - kerb, down('#0F064800', '#0F064866'))}`;
}

/** Rays from a point, as behind a prize. */
export function rays(
  x: number,
  y: number,
  radius: number,
  colour: string,
  count = 16,
  strength = 0.1,
): string {
  // Rays and gaps are equally wide: 16 rays give 11.25 degrees each, and starting one every 22.5
  // degrees closes the circle.
  const wedge = 180 / count;
  const edge = (degrees: number) => {
    const angle = (degrees * Math.PI) / 180;
    return `${(x + radius * Math.cos(angle)).toFixed(1)} ${(y + radius * Math.sin(angle)).toFixed(1)}`;
  };
  const wedges = Array.from(
    { length: count },
    (_, ray) => `M${x} ${y}L${edge(ray * wedge * 2)}L${edge(ray * wedge * 2 + wedge)}z`,
  );
  return lit(shape(wedges.join(''), glow(colour, `${colour}AA`, `${colour}00`)), strength);
}
