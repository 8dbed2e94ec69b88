/*
 * Composes svg fragments on a 24 by 24 grid and gathers them under their picture names as finished
 * strings when the module loads. A fragment has no root element, and its parts are joined in
 * painting order, so what comes later in a string covers what came before. Fills made by `paint`
 * are mere references such as `url(#grass)`; they resolve once `svg` in `paint.ts` wraps the
 * fragment and adds the gradients it finds named there.
 */
import { paint } from '../paint';
import { coloured, dot, line, outline, placed, turned } from '../shapes';
import { ball, cornered, disc, glove, INK, lettering, shirt, tile } from '../things';
import { minus, plus } from './events';

/**
 * Seen from above with the goals at top and bottom: two half arcs of radius 3 close the centre
 * circle, and the penalty areas hang 3.5 deep from the edges at y 1 and y 23.
 */
const pitch = `
  <rect x="1" y="1" width="22" height="22" rx="3.5" fill="${paint('grass')}"/>
  <path d="M1 12h22M9 12a3 3 0 1 0 6 0a3 3 0 1 0-6 0M7.5 1v3.5h9V1M7.5 23v-3.5h9V23" fill="none" stroke="#FFFFFF" stroke-opacity=".55" stroke-width="1"/>`;

/**
 * Ground for `lineup`, which appends `formation` so that the dots paint over it. The line at y 12
 * falls between the rows of dots at 9.4 and 15.
 */
const lawn = `
  <rect x="1" y="1" width="22" height="22" rx="3.5" fill="${paint('grass')}"/>
  <path d="M1 12h22" stroke="#FFFFFF" stroke-opacity=".5"/>`;

/** One goalkeeper, four defenders, three midfielders and three forwards. */
const formation = coloured(
  [dot(12, 20, 1.8), ...[3.8, 9.2, 14.8, 20.2].map((x) => dot(x, 15, 1.8))]
    .concat([5, 12, 19].flatMap((x) => [dot(x, 9.4, 1.8), dot(x, 4.4, 1.8)]))
    .join(''),
  '#E4FF8A',
);

/**
 * `grass` picks the gradient of the field, the one difference between day and night. Order
 * matters: the white rim comes after the poles and the wall, because it hides the poles' feet at y
 * 8 (the rim reaches up to about 7.1 there) and the wall's flat top at y 11. The smaller ellipse
 * then leaves a white ring around the field.
 */
const stadium = (grass: 'grass' | 'night') => `
  <path d="M5 8V2.5l3 1.2L5 5M19 8V2.5l3 1.2L19 5" fill="#C8F542" stroke="#FFFFFF" stroke-width="1" stroke-linejoin="round"/>
  <path d="M1 11v6c0 3 5 5 11 5s11-2 11-5v-6z" fill="${paint('silver')}"/>
  <path d="M6 15.5v5M12 16.5v5.5M18 15.5v5" stroke="${INK}" stroke-opacity=".35" stroke-width="1.6"/>
  <ellipse cx="12" cy="11" rx="11" ry="5" fill="#FFFFFF"/><ellipse cx="12" cy="11" rx="7.5" ry="3" fill="${paint(grass)}"/>`;

/**
 * Colours and heights belong together by position; a colour without a height gets a bar of height
 * 0, and an empty list gives an empty text.
 */
const bars = (colours: string[], heights: number[]) =>
  colours
    .map((colour, at) => {
      // The 22 units between the margins are split into equal slots, and 1.2 of each slot stays
      // free as a gap. Three colours give slots of 7.33 and bars 6.13 wide.
      const [width, height] = [22 / colours.length - 1.2, heights[at] ?? 0];
      // Bars start at x 1.6, 8.93 and 16.27 for three colours. As y grows downwards, a bar of
      // height 20 must start at y 2 to stand on the base at 22; heights above 22 would leave the
      // grid.
      return `<rect x="${1.6 + (at * 22) / colours.length}" y="${22 - height}" width="${width}" height="${height}" rx="1.2" fill="${colour}"/>`;
    })
    .join('');

/** A barbell that rises to the right when its degrees are below 0. */
const barbell = (degrees: number) => placed(turned(outline('barbell', 2.4), degrees), 2.5, 2.5, 19);

/** What a training brings or costs. */
const trainingSign = (value: string, fill: string) =>
  `<rect x="1" y="4.5" width="22" height="15" rx="4" fill="${fill}" stroke="#FFFFFF" stroke-width="1"/>${coloured(lettering(value, 10), '#FFFFFF')}`;

/** Subjects of pages, tabs and requests. */
export const pages: Record<string, string> = {
  auction: tile('warning', 'hammer'),
  ball: placed(ball(), 2, 2, 20),
  ball_minus: cornered(ball(), 'error', minus),
  ballottaggio: `${placed(shirt(paint('info')), 0, 0, 15)}${placed(shirt(paint('error')), 9, 9, 15)}${coloured(line('M3 21L21 3', 2), '#C8F542')}`,
  bar_graph: bars(['#63BCFF', '#C8F542', '#FF7CC4'], [10, 20, 14]),
  bonus_sign: trainingSign('+0,5', '#0B8F5A'),
  calculator: tile('secondary', 'calculator'),
  calculator_: tile('info', 'math'),
  cone: `<path d="M10 2h4l6 18H4z" fill="#FF8A3D"/><path d="M8.2 8h7.6l1.5 4.5H6.7z" fill="#FFFFFF"/><rect x="1.5" y="19" width="21" height="3.5" rx="1.5" fill="#D35F12"/>`,
  field: pitch,
  guida: tile('success', 'book'),
  jersey: shirt(paint('primary'), '#C8F542') + coloured(lettering('10', 8.5, 12, 16.5), '#FFFFFF'),
  keeper: glove(paint('contrast'), paint('primary')),
  layers: tile('primary', 'stack-2'),
  lineup: lawn + formation,
  lock: `<path d="M7 11V7.5a5 5 0 0 1 10 0V11" fill="none" stroke="${paint('silver')}" stroke-width="2.8"/><rect x="3.5" y="10" width="17" height="12.5" rx="3" fill="${paint('gold')}"/>${coloured(dot(12, 15.2, 1.8) + line('M12 16v2.5', 1.8), '#7A3E00')}`,
  mail: `<rect x="1" y="4" width="22" height="16" rx="3" fill="${paint('light')}"/><path d="M2 6l10 7.5L22 6" fill="none" stroke="#7C66FF" stroke-width="2" stroke-linejoin="round"/>`,
  mail_open: tile('wisdom', 'mail-opened'),
  malus_sign: trainingSign('-0,5', '#D6304A'),
  pie_chart: `<circle cx="12" cy="12" r="11" fill="#63BCFF"/><path d="M12 12V1a11 11 0 0 1 9.5 16.5z" fill="#C8F542"/><path d="M12 12l9.5 5.5A11 11 0 0 1 7 21.8z" fill="#FF7CC4"/>`,
  presentation: tile('info', 'presentation-analytics'),
  ranking: `<path d="M8.5 5h7v17h-7z" fill="${paint('gold')}"/><path d="M1 11h7.5v11H1z" fill="${paint('silver')}"/><path d="M15.5 14H23v8h-7.5z" fill="${paint('bronze')}"/>${coloured(lettering('1', 8, 12, 16), '#7A3E00')}`,
  revidazurid: tile('info', 'letter-r'),
  revidazurid_partner: cornered(tile('info', 'letter-r'), 'success', plus),
  scambio: `${placed(shirt(paint('success')), 0, 0, 13)}${placed(shirt(paint('wisdom')), 11, 11, 13)}${coloured(line('M15 3.5h3.5a2 2 0 0 1 2 2V9M18 7l2.5 2.5L23 7M9 20.5H5.5a2 2 0 0 1-2-2V15M1 17l2.5-2.5L6 17', 1.8), '#C8F542')}`,
  search: disc('info', placed(outline('search'), 4, 4, 16)),
  stadium: stadium('grass'),
  stadium2: stadium('night'),
  strategy: tile('primary', 'chess-knight'),
  switch: tile('secondary', 'switch-horizontal'),
  timer: tile('error', 'stopwatch'),
  trade: tile('success', 'arrows-exchange'),
  training_bad: disc('error', barbell(35)),
  training_good: disc('success', barbell(-35)),
};
