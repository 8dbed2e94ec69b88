import sharp from 'sharp';

/** Side of a picture in pixels. */
export const SIDE = 600;

/** A palette of 16 entries, from nothing at all to the brightest light. */
const SHADES = 16;

const ramp = (from: number, to: number, value: number) => {
  const share = Math.min(1, Math.max(0, (value - from) / (to - from)));
  return share * share * (3 - 2 * share);
};

/** A number from 0 to 1 that looks random and is the same at every run. */
function scatter(x: number, y: number): number {
  let mixed = Math.imul(x + 374_761, 668_265_263) ^ Math.imul(y + 127_412, 2_246_822_519);
  mixed = Math.imul(mixed ^ (mixed >>> 13), 1_274_126_177);
  return ((mixed ^ (mixed >>> 16)) >>> 0) / 2 ** 32;
}

/** Hills and valleys between 0 and 1, one unit apart. */
function noise(x: number, y: number): number {
  const [left, top] = [Math.floor(x), Math.floor(y)];
  const [right, down] = [ramp(0, 1, x - left), ramp(0, 1, y - top)];
  const row = (at: number) => scatter(left, at) * (1 - right) + scatter(left + 1, at) * right;
  return row(top) * (1 - down) + row(top + 1) * down;
}

/** 1 on the outline of a badge that is rounded above and pointed below, less inside. */
function fromBadge(x: number, y: number): number {
  const width = 0.84 - 0.3 * Math.max(0, y) ** 2;
  return ((Math.abs(x) / width) ** 2.6 + (Math.abs(y) / 0.96) ** 2.6) ** (1 / 2.6);
}

/**
 * The light at a point; x and y run from -1 to 1 over the badge that hides the middle. It ends where the
 * badge's window cuts the animation off: 1.1 badges wide, 1.3 high.
 */
function light(x: number, y: number, seed: number): number {
  const distance = fromBadge(x, y) - 1;
  const bend = 0.35 * noise(y * 2.2 + seed * 17, 5);
  const flame =
    0.65 * noise((x + bend) * 5.5 + seed * 31, y * 1.5 + seed * 13) +
    0.35 * noise((x - bend) * 12 + seed * 57, y * 3.2 + seed * 29);
  const reach = 0.34 + 0.2 * ramp(0.5, -0.5, y);
  const tongue = ramp(0.02, 0.5, flame * 1.1 - Math.max(0, distance) / reach);
  const glow = 0.55 * Math.exp(-Math.max(0, distance) / 0.13);
  const window = (1 - ramp(0.94, 1.1, Math.abs(x))) * (1 - ramp(1.02, 1.29, Math.abs(y)));
  return Math.min(1, tongue * 0.8 + glow) * window;
}

/** Colour and strength of each shade: the faint ones take the deep colour, the strong ones the pale one. */
function shades([deep, pale]: [string, string]): number[][] {
  const channel = (colour: string, at: number) => Number.parseInt(colour.slice(at, at + 2), 16);
  return Array.from({ length: SHADES }, (_, shade) => {
    const strength = shade / (SHADES - 1);
    const mixed = [1, 3, 5].map((at) =>
      Math.round(channel(deep, at) + (channel(pale, at) - channel(deep, at)) * strength ** 5),
    );
    return [...mixed, Math.round(255 * strength)];
  });
}

/** One moment of the fire round a badge as a png of at most 16 colours; each seed gives another one. */
export function aura(colours: [deep: string, pale: string], seed: number): Promise<Buffer> {
  const pixels = Buffer.alloc(SIDE * SIDE * 4);
  const palette = shades(colours);
  for (let row = 0; row < SIDE; row++) {
    for (let column = 0; column < SIDE; column++) {
      const [x, y] = [(column / SIDE - 0.5) * 4, (row / SIDE - 0.5) * 4];
      if (Math.abs(x) > 1.1 || Math.abs(y) > 1.3) continue;
      // The grain hides the steps between the shades.
      const shade = Math.round(light(x, y, seed) * (SHADES - 1) + (scatter(column, row) - 0.5) * 0.8);
      pixels.set(palette[Math.min(SHADES - 1, Math.max(0, shade))] ?? [], (row * SIDE + column) * 4);
    }
  }
  return sharp(pixels, { raw: { width: SIDE, height: SIDE, channels: 4 } })
    .png({ palette: true, colours: SHADES, dither: 0, compressionLevel: 9, effort: 10 })
    .toBuffer();
}
