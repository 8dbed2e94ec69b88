/** Parts of a portrait on a board of 100 by 100: the face's middle is at 50, 46. */

const shape = (path: string) => (colour: string) => `<path d="${path}" fill="${colour}"/>`;
/**
 * The width is fixed when the part is defined and the colour comes later, so one drawing serves
 * every colour. Filling is off, because an open path would otherwise be closed and filled with
 * black.
 */
const stroke = (path: string, width: number) => (colour: string) =>
  `<path d="${path}" fill="none" stroke="${colour}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"/>`;
/**
 * The circles share one colour and overlap, so they melt into a single outline of curls or braids.
 */
const bubbles = (places: [x: number, y: number, radius: number][]) => (colour: string) =>
  places.map(([x, y, radius]) => `<circle cx="${x}" cy="${y}" r="${radius}" fill="${colour}"/>`).join('');

/**
 * Takes the colour last and returns SVG markup, so the outline is settled here and the colour is
 * left to whoever draws the portrait.
 */
type Part = (colour: string) => string;
/**
 * Both layers are optional, and bald has neither, so a caller has to cope with a missing part.
 */
export interface Hair {
  /** Lies behind the head. */
  back?: Part;
  /**
   * Comes down over the forehead: the fringe, for example, ends at y 37, above the face's middle
   * at 46.
   */
  front?: Part;
}

/**
 * The outer edge arches from one temple to the other, and the inner edge climbs back to a point at
 * 52, 24, which makes the parting.
 */
const parted = shape('M27 47C25 24 38 15 50 15S75 24 73 47C66 43 56 35 52 24C47 35 35 43 27 47z');
const swept = shape(
  'M27 45C21 24 37 10 56 14C71 16 77 29 73 45C71 37 68 32 62 29C53 35 40 35 32 31C29 35 27 39 27 45z',
);
/**
 * The inner edge is a level cut at y 37, from x 67 back to 33.
 */
const fringe = shape('M27 46C24 23 37 14 50 14S76 23 73 46C72 41 70 38 67 37H33C30 38 28 41 27 46z');

/**
 * With satisfies each entry is checked as Hair while the keys stay literal, so keyof typeof hairs
 * lists the real styles. A Record annotation would widen the keys to string and let a misspelt
 * style through.
 */
export const hairs = {
  afro: {
    back: bubbles([[50, 33, 31]]),
    front: shape('M28 42C30 27 40 24 50 24S70 27 72 42C74 20 62 14 50 14S26 20 28 42z'),
  },
  bald: {},
  bob: {
    back: shape('M21 62C17 24 33 11 50 11S83 24 79 62C79 68 74 70 69 69H31C26 70 21 68 21 62z'),
    front: fringe,
  },
  braids: {
    back: bubbles([
      [23, 58, 6.5],
      [21, 68, 6],
      [22, 77, 5],
      [77, 58, 6.5],
      [79, 68, 6],
      [78, 77, 5],
    ]),
    front: parted,
  },
  bun: { back: bubbles([[50, 10, 10]]), front: swept },
  buzz: { front: shape('M28 41C27 25 38 18 50 18S73 25 72 41C68 33 61 29 50 29S32 33 28 41z') },
  curly: {
    front: bubbles([
      [30, 33, 7.5],
      [34, 23, 8.5],
      [44, 17, 9],
      [56, 17, 9],
      [66, 23, 8.5],
      [70, 33, 7.5],
      [50, 25, 8],
    ]),
  },
  long: {
    back: shape('M19 84C24 66 19 52 22 38C25 19 37 11 50 11S75 19 78 38C81 52 76 66 81 84z'),
    front: parted,
  },
  ponytail: { back: shape('M66 18C88 14 91 38 85 56C83 64 78 66 75 64C80 50 78 38 64 30z'), front: swept },
  quiff: {
    front: shape(
      'M28 43C22 27 31 9 53 7C70 5 79 24 72 43C71 35 67 30 61 30C50 31 39 30 33 31C30 34 29 38 28 43z',
    ),
  },
  short: {
    front: shape(
      'M27 45C24 23 37 13 51 13S76 23 73 45C71 36 66 29 56 27C46 31 34 31 30 35C28 38 27 41 27 45z',
    ),
  },
  wavy: {
    back: bubbles([
      [24, 44, 8],
      [22, 56, 8],
      [25, 67, 7],
      [76, 44, 8],
      [78, 56, 8],
      [75, 67, 7],
    ]),
    front: bubbles([
      [31, 31, 7],
      [38, 21, 8],
      [50, 17, 9],
      [62, 21, 8],
      [69, 31, 7],
    ]),
  },
} satisfies Record<string, Hair>;

/**
 * Each is one part with no layers, placed by height on the face: the moustache keeps between about
 * y 53 and 61, the full beard runs from 48 down to the chin at 75.
 */
export const beards = {
  full: shape(
    'M28.5 48C29 66 38 75 50 75S71 66 71.5 48C68 55 63 57 58 56C54 54 46 54 42 56C37 57 32 55 28.5 48z',
  ),
  goatee: shape('M42 61C45 58 55 58 58 61C58 69 55 73 50 73S42 69 42 61z'),
  moustache: shape('M38 58C42 53 47 54 50 56C53 54 58 53 62 58C57 61 53 60 50 59C47 60 43 61 38 58z'),
};

/**
 * The round lenses are each two half arcs, since an arc that ends where it starts is not drawn.
 * With radius 8 their middles fall at x 41 and 59, evenly about the face's middle at 50.
 */
export const glasses = {
  round: stroke(
    'M33 46a8 8 0 1 0 16 0a8 8 0 1 0-16 0M51 46a8 8 0 1 0 16 0a8 8 0 1 0-16 0M49 45q1-1.5 2 0M33 45l-5-2M67 45l5-2',
    2.4,
  ),
  square: stroke(
    'M33 40h15v11H36a3 3 0 0 1-3-3zM52 40h15v8a3 3 0 0 1-3 3H52zM48 43h4M33 42l-5-1M67 42l5-1',
    2.8,
  ),
  // Filled instead of stroked, with a half-clear white glint on each lens that stays white
  // whatever the colour.
  sun: (colour: string) =>
    `<path d="M31 40H69L67 50a4 4 0 0 1-4 3H57a4 4 0 0 1-4-3L51.5 46H48.5L47 50a4 4 0 0 1-4 3H37a4 4 0 0 1-4-3z" fill="${colour}"/><path d="M36 43l-1 5M56 43l-1 5" stroke="#FFFFFF" stroke-opacity=".5" stroke-width="2" stroke-linecap="round"/>`,
};

export const hats = {
  // The cuff is painted twice, in the colour and then in white at 30 percent, which gives a
  // lighter tint of any colour without working one out.
  beanie: (colour: string) =>
    `<path d="M26 35C26 16 37 8 50 8S74 16 74 35z" fill="${colour}"/><rect x="24" y="30" width="52" height="9" rx="4.5" fill="${colour}"/><rect x="24" y="30" width="52" height="9" rx="4.5" fill="#FFFFFF" fill-opacity=".3"/><circle cx="50" cy="7" r="5" fill="#FFFFFF"/>`,
  cap: (colour: string) =>
    `<path d="M26 35C25 17 37 10 50 10S75 17 74 35z" fill="${colour}"/><path d="M24 34C34 29 66 29 76 34C82 35 86 38 85 41C70 36 40 36 25 39z" fill="#0F0648"/><circle cx="50" cy="11" r="2.4" fill="#0F0648"/>`,
  headband: (colour: string) =>
    `<path d="M27 34C38 27 62 27 73 34L73.5 40C62 33 38 33 26.5 40z" fill="${colour}"/>`,
};

/**
 * Finished markup with its own colours, unlike the other looks: it is inserted as it stands, not
 * called with a colour.
 */
export const gear = {
  headset: `
    <path d="M26 46C24 4 76 4 74 46" fill="none" stroke="#0F0648" stroke-width="5.5"/>
    <rect x="20" y="39" width="10" height="18" rx="5" fill="#0F0648"/><rect x="70" y="39" width="10" height="18" rx="5" fill="#0F0648"/>
    <path d="M25 56C25 66 33 69 41 67.5" fill="none" stroke="#0F0648" stroke-width="2.6"/><circle cx="42" cy="67" r="3.4" fill="#C8F542"/>`,
  microphone: `
    <path d="M75 100V88" stroke="#0F0648" stroke-width="4"/><path d="M64 76v3a11 11 0 0 0 22 0v-3" fill="none" stroke="#0F0648" stroke-width="2.6"/>
    <rect x="67.5" y="60" width="15" height="25" rx="7.5" fill="#F4F2FF"/><path d="M67.5 68h15M67.5 73h15" stroke="#0F0648" stroke-opacity=".45" stroke-width="1.8"/>`,
  headphones: `
    <path d="M26 46C24 4 76 4 74 46" fill="none" stroke="#F4F2FF" stroke-width="5"/>
    <rect x="19" y="38" width="11" height="19" rx="5.5" fill="#EB4CA1"/><rect x="70" y="38" width="11" height="19" rx="5.5" fill="#EB4CA1"/>`,
};

/**
 * Ends at y 101, one unit below the board, so that no thin gap shows along the lower edge.
 */
const trunk = 'M10 101C10 82 24 75 38 72H62C76 75 90 82 90 101z';

/**
 * Each garment paints the trunk first and its details after it, because later SVG elements cover
 * earlier ones.
 */
export const clothes = {
  hoodie: (colour: string) =>
    `<path d="${trunk}" fill="${colour}"/><path d="M32 74C34 86 44 90 50 90S66 86 68 74C74 78 72 92 50 95S26 78 32 74z" fill="#000000" fill-opacity=".22"/><path d="M44 90v8M56 90v8" stroke="#FFFFFF" stroke-width="2" stroke-linecap="round"/>`,
  // The stripes start at different heights, from 77 at the outside to 72 near the neck, to follow
  // the slope of the shoulders; nothing clips them.
  jersey: (colour: string) =>
    `<path d="${trunk}" fill="${colour}"/><path d="M24 77L31 74V101H24zM38 72H46V101H38zM54 72H62V101H54zM69 74L76 77V101H69z" fill="#FFFFFF" fill-opacity=".8"/>`,
  polo: (colour: string) =>
    `<path d="${trunk}" fill="${colour}"/><path d="M38 71L50 84L62 71L68 78L57 92L50 84L43 92L32 78z" fill="#FFFFFF"/>`,
  tee: (colour: string) =>
    `<path d="${trunk}" fill="${colour}"/><path d="M36 72C38 82 44 85 50 85S62 82 64 72" fill="none" stroke="#FFFFFF" stroke-opacity=".75" stroke-width="2.6"/>`,
};
