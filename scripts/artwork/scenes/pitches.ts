import type { Drawings } from '../drawing';
import { box, down, faded, glow, oval, shape } from './canvas';
import { type Field, football, fromAbove, fromStand, lyingAcross } from './field';
import { scene } from './scene';

/** Pitches that players are placed on: the app lays its rows over their whole height. */

interface Ground {
  grass: readonly [string, string];
  lines: string;
  /** The slab's front, below the near end. */
  edge: string;
}

const grounds = {
  black: { grass: ['#1D1B2B', '#171523'], lines: '#F4F2FFB0', edge: '#0B0A13' },
  violet: { grass: ['#3B2BB2', '#33249E'], lines: '#E4DEFFC8', edge: '#1D1270' },
  green: { grass: ['#1A7652', '#166A49'], lines: '#F4F2FFC8', edge: '#0A3B29' },
} satisfies Record<string, Ground>;

/** A field like a slab in the air, `narrowing` the far end's share of the near end's width. */
function slab(height: number, narrowing: number, { grass, lines, edge }: Ground) {
  const width = 390;
  const field = { width: 68, length: 105, goal: 1.6 };
  const margin = 3;
  const near = { y: height - 18, width: 358 };
  const view = fromStand({ x: width / 2, near, far: { y: 14, width: near.width * narrowing } }, field);
  const [left, front] = view([-34 - margin, 52.5 + margin]);
  const [right] = view([34 + margin, 52.5 + margin]);
  const [farLeft, back] = view([-34 - margin, -52.5 - margin]);
  const [farRight] = view([34 + margin, -52.5 - margin]);
  const outline = `M${farLeft} ${back}H${farRight}L${right} ${front}H${left}z`;
  return scene(
    width,
    height,
    `${box(left, front - 1, right - left, 6, edge, 1)}
     ${football(view, { grass, lines, thickness: 0.34 }, field, margin)}
     ${shape(outline, down('#FFFFFF1C', '#FFFFFF00', '#05022A33'))}`,
  );
}

const trainingField: Field = { width: 70, length: 100 };
/** The width that makes a field of 100 m as wide as 0.71845 of its height, the app's proportion for it. */
const flatMargin = 3.28;

const flat = scene(
  342,
  476,
  football(
    fromAbove(171, 238, 476 / (100 + 2 * flatMargin)),
    { ...grounds.green, thickness: 0.32, bands: 12 },
    trainingField,
    flatMargin,
  ),
);

/** The outer lines enclose 0.98 of the width at 1.51 to 1: that is where the heat spots fall. */
const heat = scene(
  296,
  207,
  football(
    lyingAcross(148, 103.5, 290 / 105),
    { grass: ['#14523A', '#114A34'], lines: '#F4F2FFB8', thickness: 0.4 },
    { length: 105, width: 105 / 1.51, goal: 0.7 },
  ),
  3,
);

const page = scene(
  390,
  844,
  `${football(fromAbove(195, 422, 6.9), { grass: ['#3DC98A', '#2FAF75'], lines: '#FFFFFF', thickness: 0.4, bands: 16 })}
   ${oval(195, 300, 420, 420, glow('#FFFFFF33', '#FFFFFF00'))}${faded(box(0, 0, 390, 844, down('#7C66FF', '#7C66FF00')), 0.2)}`,
  1.6,
);

const round = scene(
  90,
  90,
  `${football(fromAbove(45, 45, 3), { grass: ['#2FAF75', '#27996A'], lines: '#FFFFFF', thickness: 0.9 })}
   ${oval(30, 22, 60, 60, glow('#FFFFFF44', '#FFFFFF00'))}`,
  2,
);

export const pitches: Drawings = {
  black_field: slab(506, 0.74, grounds.black),
  black_field_prosp: slab(486, 0.6, grounds.black),
  field_round: round,
  football_pitch: page,
  new_field: slab(476, 0.8, grounds.green),
  pitch_3: heat,
  pitch_field_flat_formazione: flat,
  purple_field: slab(506, 0.74, grounds.violet),
};
