/*
 * Holds one set of single-colour shapes on a 24 by 24 grid and derives three icon groups from it:
 * white, black and lime. The shapes carry no colour of their own here; `inColour` adds it, wraps
 * the result as an svg and hands it to `picture`. Two sets of names decide which shapes are left
 * out of the black and lime groups, while the white group takes them all. Nothing is rendered on
 * import, since a `Drawing` computes its pixels when `content` is called.
 */
import { type Drawings, picture } from './drawing';
import { svg } from './paint';
import { coloured, dot, filled, line, outline, placed, solid, turned } from './shapes';

/**
 * Left open at the bottom and without a closing `z`, so that more path data can follow:
 * `imbattibilita` appends a tick that starts with its own `M`.
 */
const goal = 'M3 19V5h18v14';
/**
 * Ends at y 11 to leave the lower half free for a ball, a cross or an arrow. Whatever is appended
 * must begin with `M`, or it would continue the right post.
 */
const smallGoal = 'M3 11V4h18v7';
/**
 * A closed shape from 6 to 18 across and 3 to 21 down, with corners of radius 2. It serves both as
 * an outline (`yellow_card`) and filled (`red_card`); `cards` shows one of each, tilted apart.
 */
const card = 'M6 5a2 2 0 0 1 2-2h8a2 2 0 0 1 2 2v14a2 2 0 0 1-2 2H8a2 2 0 0 1-2-2z';
/**
 * Closed so that it can be filled, and small enough to stay inside the ring of radius 9 that
 * `coin` draws around it.
 */
const bolt = 'M13 6.5L8.5 13h3l-.7 4.5L15.5 11h-3z';

/** Each in one colour. Where a word hides the subject, the subject stands beside it. */
const drawings: Record<string, string> = {
  add: outline('circle-plus'),
  admin: outline('user-cog'),
  africa: line(
    'M7.5 3.2L12.4 2.6L13.4 4.4L17.4 4.8L19 9L21.6 9.8L18 14.6L18.2 17L15.8 18.8L14.4 21.6L12.4 21.8L11 17.6L11.2 14.8L9.6 12.4L5.8 12.6L3 9.8L3.6 6.6z',
  ),
  arrow_down: outline('chevron-down'),
  arrow_left: outline('chevron-left'),
  arrow_right: outline('chevron-right'),
  arrow_up: outline('chevron-up'),
  assist:
    line(
      'M2.500 8.500c2 .8 4 .5 5.500-.5c1.500 2.500 3.800 3.700 7 4.300c3.800 .7 6.500 1.800 6.500 4.700h-19c-.5-3-.5-6 0-8.500z',
    ) +
    solid(
      'M3.500 17.500h3.500l-.7 3.800h-2.100zM10.300 17.500h3.500l-.7 3.800H11zM17 17.500h3.500l-.7 3.800h-2.100z',
    ) +
    dot(18.5, 6, 3.2),
  balance: outline('scale'),
  ball: outline('ball-football'),
  barrier:
    line(
      'M7.5 20.500v-5a4.5 4.5 0 0 1 9 0v5M2 18.500v-3a3.2 3.2 0 0 1 2.5-3.100M22 18.500v-3a3.2 3.2 0 0 0-2.5-3.1',
    ) +
    dot(12, 5.5, 3) +
    dot(4.8, 7.8, 2.2) +
    dot(19.2, 7.8, 2.2),
  bench: line('M4 5h16v5H4zM2.5 14.5h19M5.5 14.5V20M18.5 14.5V20M6 10v4.5M18 10v4.5'),
  bin: outline('trash'),
  binoculars: outline('binoculars'),
  bonus_minuti: outline('clock-plus'),
  bonus_partite: outline('calendar-plus'),
  budget: outline('wallet'),
  calendar: outline('calendar-event'),
  cancel: outline('x'),
  cards: placed(turned(solid(card), -14), -2.5, 1, 20) + placed(turned(line(card), 12), 6.5, 3, 19),
  close_circle: outline('circle-x'),
  cog: outline('settings'),
  coin: line('M3 12a9 9 0 1 0 18 0a9 9 0 1 0-18 0') + solid(bolt),
  comment: outline('message'),
  cone: outline('traffic-cone'),
  contract: outline('file-text'),
  cup: outline('trophy'),
  deal: outline('heart-handshake'),
  diamond: outline('diamond'),
  download: outline('download'),
  edit: outline('pencil'),
  error: outline('alert-triangle'),
  expand: outline('arrows-maximize'),
  eye: outline('eye'),
  field: outline('soccer-field'),
  filter_selection: outline('adjustments-horizontal'),
  flight: outline('plane-departure'),
  football_field: line('M2 5h20v14H2zM12 5v14') + dot(12, 12, 2.4),
  football_field_in_perspective: line('M7 5h10l5 14H2zM4.6 12h14.8') + dot(12, 12, 2.2),
  football_field_vertical: line('M5 2h14v20H5zM5 12h14M9 2v3h6V2M9 22v-3h6v3'),
  freekick: line('M12 21v-8M16 21v-8M20 21v-8M5 13C6 6 12 3.5 19 6M16 3l3.5 3L16 8.5') + dot(5, 18, 3),
  gavel: outline('gavel'),
  gloves: placed(outline('hand-stop', 2.3), 1.5, -0.5, 21) + line('M8 22h9'),
  gol_subito: line(goal) + line('M8 5v5M12 5v5M16 5v5M3 9.5h18', 1) + dot(12, 16.5, 3.5),
  graph: outline('chart-bar'),
  graph_1: outline('chart-line'),
  growth: outline('trending-up'),
  head_ball: line('M4.5 13a4 4 0 1 0 8 0a4 4 0 1 0-8 0M2 22c0-3 2.5-4 6.5-4s6.5 1 6.5 4') + dot(17, 6, 3.8),
  heart: outline('heart'),
  help: outline('help-circle'),
  history: outline('history'),
  home: outline('home'),
  // A clean sheet.
  imbattibilita: line(`${goal}M8 14l3 3l5.5-6`),
  influencers: outline('speakerphone'),
  interrogation: outline('question-mark'),
  jersey: outline('shirt-sport'),
  jersey_ball: placed(outline('shirt', 2.3), 0, 0, 20) + dot(19, 19, 4),
  joker: outline('joker'),
  kicking_ball: outline('play-football'),
  list: outline('list'),
  local_police: outline('shield-star'),
  logout: outline('logout'),
  long_shoot: line('M6 14C7 4 17 3 20 13M16.5 10.5L20 13.5L22 9.5') + dot(5, 19, 3),
  medical: outline('medical-cross'),
  menu: outline('menu-2'),
  mod: outline('shield-plus'),
  music: outline('music'),
  notifications: outline('bell'),
  padlock_solid: filled('lock'),
  passing: line('M11 12h10M17 8l4 4l-4 4') + dot(5, 12, 3.5),
  penalty: line(smallGoal) + dot(12, 17.5, 3.5),
  penalty_failed: line(`${smallGoal}M9 14.5l6 6M15 14.5l-6 6`),
  phishing: outline('fish-hook'),
  plus: outline('plus'),
  precision: outline('focus-2'),
  profile: outline('id'),
  profit: outline('report-money'),
  queen: outline('chess-queen'),
  quest: outline('map-2'),
  ranking: line('M9 20V6h6v14M9 11H3v9h18v-6h-6'),
  recap: outline('clipboard-list'),
  red_card: solid(card),
  relaiable: outline('rosette-discount-check'),
  rocket: outline('rocket'),
  search: outline('search'),
  serie_a: outline('list-numbers'),
  serie_a_logo: outline('hexagon-letter-a'),
  shield: outline('shield'),
  shoot: line('M11 13l-7 7M7.5 10L3 14.5M14 16.5L9.5 21') + dot(16, 8, 5),
  shoot_net: line(`${smallGoal}M12 21V9M8 13l4-4l4 4`),
  shorts: line('M5 4h14l2 15h-7l-2-8l-2 8H3z'),
  simulation: outline('device-gamepad-2'),
  six: outline('hexagon-number-6'),
  stadium:
    line(
      'M2 13c0-2 4.500-3.500 10-3.500s10 1.500 10 3.500s-4.500 3.500-10 3.500S2 15 2 13zM2 13v5c0 2 4.500 3.500 10 3.500s10-1.500 10-3.500v-5M5.500 10V2M18.500 10V2',
    ) + solid('M5.500 1l6 2.500l-6 2.800zM18.500 1l5 2.500l-5 2.800z'),
  star: outline('star'),
  strategy: outline('chess-knight'),
  substitution: outline('arrows-down-up'),
  sync_player: outline('refresh-dot'),
  target: outline('target-arrow'),
  three_dots: outline('dots'),
  timer: outline('stopwatch'),
  training: outline('barbell'),
  training2: outline('stretching'),
  upload: outline('upload'),
  user: outline('user'),
  users: outline('users'),
  volume: outline('volume'),
  whistle:
    line('M14 15a5.5 5.5 0 1 1-5.5-5.5H22v4h-8.2M8.5 3.5v2.5M3.5 4.5l1.2 2M13.5 4.5l-1.2 2') +
    dot(8.5, 15, 1.3),
  yellow_card: line(card),
};

/**
 * Names left out of both the black and the lime group, so `assets.icons.dark.africa` does not
 * exist. The list spans several lines, hence the split at any run of white space. Names must match
 * keys of `drawings` exactly: one that matches nothing has no effect and raises no error.
 */
const onlyLight = new Set(
  `africa bonus_minuti bonus_partite calendar comment cone contract error expand flight football_field_vertical
  head_ball home interrogation kicking_ball logout long_shoot music padlock_solid passing penalty_failed phishing
  precision queen quest serie_a_logo shoot shoot_net six three_dots training2 user volume whistle`.split(
    /\s+/,
  ),
);
/**
 * Left out of the lime group only; the black one still has them. This split needs exactly one
 * space between names, as two would put an empty name into the set.
 */
const neverSelected = new Set(
  'arrow_down arrow_left arrow_right arrow_up binoculars budget filter_selection growth'.split(' '),
);

/** Those that a screen shows larger than a row's icon. */
const widths: Record<string, number> = { comment: 180, expand: 270 };

/**
 * Makes one group: the same shapes in `colour`, without the keys in `except`. The keys stay the
 * same in all groups, so a screen can change the colour by changing the group.
 */
function inColour(colour: string, format: 'png' | 'webp', except: Set<string>): Drawings {
  // Icons are 96 pixels wide unless `widths` names them: `expand` comes out at 270, `add` at 96.
  // The height follows from the square grid.
  const icon = (key: string, drawing: string) =>
    picture(svg(24, 24, coloured(drawing, colour)), widths[key] ?? 96, format);
  // An empty `except` keeps every shape, as for the white group.
  const kept = Object.entries(drawings).filter(([key]) => !except.has(key));
  return Object.fromEntries(kept.map(([key, drawing]) => [key, icon(key, drawing)]));
}

/**
 * `scambio` is no drawing but a reference, folder first and key after the last slash. `index.ts`
 * writes no file for it, and the registry points it to the coloured picture, so that key must
 * exist in `icons/colored` or the registry throws.
 */
export const lightIcons: Drawings = {
  ...inColour('#FFFFFF', 'webp', new Set()),
  scambio: 'icons/colored/scambio',
};
export const darkIcons = inColour('#000000', 'png', onlyLight);
/**
 * Leaves out the names of both sets: `africa` as well as `arrow_down`.
 */
export const selectedIcons = inColour('#C8F542', 'png', new Set([...onlyLight, ...neverSelected]));
