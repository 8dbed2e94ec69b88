/*
 * Draws a badge and a shirt for each club as SVG in a 24 by 24 box. A club's pattern is painted
 * once as a square cloth, in its own colours or the theme's, and that cloth is then cut to the
 * badge's outline or to the shirt. Badges also get shading and a rimmed emblem. All of this
 * happens when the module loads, so a club unknown to the theme fails right there.
 */
import { domainColors } from '../../src/components/MD/theme/domainColors';
import { emblems } from './clubEmblems';
import { type Drawings, picture } from './drawing';
import { svg } from './paint';
import { coloured, placed } from './shapes';
import { INK, lettering } from './things';

/**
 * Returns SVG that covers the whole box; the cutting to a shape comes later, in cutOut.
 */
type Pattern = (first: string, second: string) => string;

const fill = (path: string, colour: string) => `<path d="${path}" fill="${colour}"/>`;
const whole = 'M0 0h24v24H0z';

/**
 * Paints the box in the first colour and every other band in the second. With 5 bands each is 4.8
 * wide and the second colour runs from 4.8 to 9.6 and from 14.4 to 19.2. An odd count keeps the
 * first colour at both edges.
 */
const stripes =
  (count: number): Pattern =>
  (first, second) => {
    const width = 24 / count;
    const odd = Array.from(
      { length: Math.floor(count / 2) },
      (_, at) => `M${width * (2 * at + 1)} 0h${width}v24h-${width}z`,
    );
    return fill(whole, first) + fill(odd.join(''), second);
  };
/**
 * The path marks the area of the second colour; the first shows wherever it leaves the box
 * uncovered.
 */
const over =
  (path: string): Pattern =>
  (first, second) =>
    fill(whole, first) + fill(path, second);

const wide = stripes(5);
const narrow = stripes(9);
const halves = over('M12 0h12v24H12z');
const band = over('M0 9.5h24v5.5H0z');
const hoops = over('M0 7h24v3H0zM0 13h24v3H0z');
const sash = over('M0 3L5 0L24 17v7z');
const cross = over('M9.7 0h4.6v24H9.7zM0 9h24v4.6H0z');
const pale = over('M9 0h6v24H9z');
const shoulders = over('M0 0h24v8H0z');
const chevron = over('M0 6l12 7l12-7v5l-12 7L0 11z');
const sides = over('M0 0h5.8v24H0zM18.2 0H24v24h-5.8z');
const quarters = over('M12 0h12v12H12zM0 12h12v12H0z');
const plain = over('');

const WHITE = '#FFFFFF';
const GOLD = '#FFD04A';
const { teams } = domainColors;

/**
 * The outlines keep a little away from the box's edge, since half of the rim's stroke falls
 * outside them. The roundel, for one, ends at 1 and 23, and a rim of 0.9 adds 0.45.
 */
const shield =
  'M12 1.2c3 1.6 6 2.2 9.5 2.2V12c0 5.5-4 9-9.5 11C6.5 21 2.5 17.5 2.5 12V3.4C6 3.4 9 2.8 12 1.2z';
const roundel = 'M1 12a11 11 0 1 0 22 0a11 11 0 1 0-22 0z';
const lozenge =
  'M10.6 1.4a2 2 0 0 1 2.8 0l9.2 9.2a2 2 0 0 1 0 2.8l-9.2 9.2a2 2 0 0 1-2.8 0l-9.2-9.2a2 2 0 0 1 0-2.8z';
const hexagon =
  'M11 1.2a2 2 0 0 1 2 0l7.7 4.4a2 2 0 0 1 1 1.7v9.4a2 2 0 0 1-1 1.7L13 22.8a2 2 0 0 1-2 0l-7.7-4.4a2 2 0 0 1-1-1.7V7.3a2 2 0 0 1 1-1.7z';
const banner = 'M3 1.5h18V22.5L12 18.5L3 22.5z';
const kite = 'M2 2h20v6.5C22 14 18 19.5 12 23C6 19.5 2 14 2 8.5z';

interface Club {
  /**
   * A closed path in the same box. It serves as the clip for the cloth and as the line of the rim.
   */
  badge: string;
  pattern: Pattern;
  /** Where the theme's two are too alike or too dark to show the pattern. */
  colours?: [string, string];
  /** The emblem's, where white would not stand out. */
  emblem?: string;
}

/** Clubs of like colours differ in their badge's shape and in their pattern. */
const clubs: Record<string, Club> = {
  atalanta: { badge: roundel, pattern: halves },
  bologna: { badge: shield, pattern: wide },
  cagliari: { badge: lozenge, pattern: halves },
  como: { badge: banner, pattern: band, colours: [teams.como.mainColor, WHITE] },
  cremonese: { badge: hexagon, pattern: wide, colours: [teams.cremonese.secondaryColor, '#C9C9CF'] },
  empoli: { badge: lozenge, pattern: chevron, colours: [teams.empoli.mainColor, WHITE] },
  fiorentina: { badge: kite, pattern: plain },
  frosinone: { badge: shield, pattern: sides },
  genoa: { badge: roundel, pattern: quarters },
  inter: { badge: banner, pattern: wide },
  juventus: { badge: hexagon, pattern: narrow, colours: [WHITE, '#000000'] },
  lazio: { badge: shield, pattern: shoulders, colours: [teams.lazio.mainColor, WHITE] },
  lecce: { badge: roundel, pattern: wide },
  milan: { badge: kite, pattern: narrow, colours: ['#D0202B', '#000000'] },
  monza: { badge: lozenge, pattern: pale, colours: [teams.monza.secondaryColor, WHITE] },
  napoli: { badge: hexagon, pattern: plain },
  parma: { badge: kite, pattern: cross, colours: ['#F5C22E', teams.parma.mainColor] },
  pisa: { badge: hexagon, pattern: hoops },
  roma: { badge: banner, pattern: band, colours: ['#9E1B32', '#F5A81C'] },
  salernitana: { badge: lozenge, pattern: sash, colours: [teams.salernitana.mainColor, WHITE] },
  sampdoria: { badge: roundel, pattern: hoops, colours: [teams.sampdoria.mainColor, WHITE] },
  sassuolo: { badge: kite, pattern: halves },
  spezia: { badge: banner, pattern: sides, colours: [WHITE, '#000000'], emblem: GOLD },
  torino: { badge: shield, pattern: plain },
  udinese: { badge: roundel, pattern: pale, colours: [WHITE, '#000000'], emblem: GOLD },
  venezia: { badge: banner, pattern: sash },
  verona: { badge: kite, pattern: quarters },
};

/**
 * Made once and used for both badges and shirts, so the two cannot differ in pattern or colours.
 */
const cloths = Object.entries(clubs).map(([club, { pattern, colours }]): [club: string, cloth: string] => {
  const theme = teams[club];
  if (!theme) throw new Error(`The theme has no colours for ${club}`);
  // A club's own colours replace the theme's as a pair. 'atalanta' has none, so its left half
  // takes the theme's main colour and its right half the secondary one.
  return [club, pattern(...(colours ?? [theme.mainColor, theme.secondaryColor]))];
});

const shirt = 'M8.5 2.5L1.5 6l1.8 6l3.2-.8V21.5h11V11.2l3.2 .8l1.8-6l-7-3.5a3.5 3.5 0 0 1-7 0z';

/**
 * The rim is drawn after the clipped group and outside it, or the clip would cut off its outer
 * half. The id is fixed, so a drawing can hold only one cutOut.
 */
const cutOut = (shape: string, content: string, rim: string, width = 1.3) => `
  <clipPath id="shape"><path d="${shape}"/></clipPath><g clip-path="url(#shape)">${content}</g>
  <path d="${shape}" fill="none" stroke="${rim}" stroke-width="${width}" stroke-linejoin="round"/>`;

/** Light from the upper left. */
const shading = `
  <linearGradient id="sheen" x2="1" y2="1"><stop stop-color="#FFFFFF" stop-opacity=".26"/><stop offset=".45" stop-color="#FFFFFF" stop-opacity="0"/>
  <stop offset=".55" stop-color="${INK}" stop-opacity="0"/><stop offset="1" stop-color="${INK}" stop-opacity=".45"/></linearGradient>
  <path d="${whole}" fill="url(#sheen)"/>`;

/** An even dark rim around whatever the emblem is made of. */
const rimmed = (emblem: string) => `
  <filter id="rim" x="-20%" y="-20%" width="140%" height="140%"><feGaussianBlur in="SourceAlpha" stdDeviation=".55"/>
  <feComponentTransfer><feFuncA type="linear" slope="9" intercept="-.6"/></feComponentTransfer>
  <feMerge><feMergeNode/><feMergeNode in="SourceGraphic"/></feMerge></filter><g filter="url(#rim)">${emblem}</g>`;

function badge(club: string, cloth: string): string {
  // The names in cloths come from clubs, so the fallbacks mainly satisfy the lookup's type. The
  // field is renamed because the function is called badge too.
  const { badge: outline = shield, emblem = WHITE } = clubs[club] ?? {};
  // 4.9 + 14.2 / 2 = 12 puts the emblem in the middle across, and 4.6 + 7.1 = 11.7 slightly above
  // it.
  const figure = placed(coloured(emblems[club] ?? '', emblem), 4.9, 4.6, 14.2);
  // The shading goes in with the cloth, so it is clipped to the outline while the emblem stays
  // free of both. The emblem's rim is its blurred alpha made steep: 9 * a - 0.6 is 0 up to about
  // 0.07 and full from about 0.18.
  return cutOut(outline, cloth + shading, WHITE, 0.9) + rimmed(figure);
}

const dashed = `<path d="${shirt}" fill="#FFFFFF" fill-opacity=".08" stroke="#BDB6EE" stroke-width="1.4" stroke-dasharray="2.5 2" stroke-linejoin="round"/>`;

const drawn = (drawing: string) => picture(svg(24, 24, drawing), 120);

export const clubBadges: Drawings = Object.fromEntries(
  cloths.map(([club, cloth]) => [club, drawn(badge(club, cloth))]),
);

/**
 * The club shirts share the cloths of the badges but get no shading. The three empty ones come
 * after the spread, so their keys would win over a club of the same name.
 */
export const shirts: Drawings = {
  ...Object.fromEntries(cloths.map(([club, cloth]) => [club, drawn(cutOut(shirt, cloth, WHITE))])),
  empty: drawn(dashed),
  empty_full: drawn(cutOut(shirt, fill(whole, '#8A8A8A'), '#C9C9CF')),
  empty_question: drawn(dashed + coloured(lettering('?', 11, 12, 17), '#BDB6EE')),
};
