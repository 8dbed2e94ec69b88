import type { FormationModule, PitchLine } from '../modules/pitchLines';
import type { PitchUse } from './PitchUse';
import type { PitchPlace, PitchRow } from './pitchRows';

/** All in px. */
interface Size {
  width: number;
  height: number;
}

export interface PlacedPlace extends PitchPlace {
  /** Its line and its number in it, such as "D2". */
  id: string;
  top: number;
  left: number;
}

/** What part of the pitch's width a line is spread over; the others stand close together in the middle. */
const spreads: Readonly<Partial<Record<PitchLine, number>>> = { E: 0.98, T: 0.85, A: 0.85 };

interface ModulePlacement {
  /** The forwards leave the middle to whoever plays behind them. */
  forwardsApart?: boolean;
  /** How many px below the line before it a line stands whose players have room beside that line's. */
  T?: number;
  E?: number;
  /** The single forward and the player behind him stand side by side. */
  sideBySide?: boolean;
}

const placements: Readonly<Record<FormationModule, ModulePlacement | undefined>> = {
  '3-4-3': { T: 40, E: 55 },
  '3-4-1-2': { forwardsApart: true, T: 50, E: 55 },
  '3-4-2-1': { T: 50, E: 25 },
  '3-3-2-2': { T: 80 },
  '3-5-1-1': { T: 20, E: 95, sideBySide: true },
  '4-3-3': { T: 50 },
  '4-3-1-2': { forwardsApart: true, T: 50 },
  '4-4-2': { T: 80 },
  '4-1-4-1': { T: 60 },
};

/** From the top of the pitch. */
const drawn: readonly PitchLine[] = ['A', 'T', 'C', 'E', 'D', 'P'];

/**
 * Where each place stands on a pitch of that size. None covers another one: when there is no room for that,
 * the pitch has to grow to the height that is returned.
 */
export function placeRows(
  use: PitchUse,
  module: FormationModule,
  rows: readonly PitchRow[],
  pitch: Size,
  chip: Size,
): { places: PlacedPlace[]; height: number } {
  const placement = (use.isMantra || use.formazioneTipo ? placements[module] : undefined) ?? {};
  const placed: PlacedPlace[] = [];
  let previousTop = 0;
  let nextTop = 0;
  for (const line of drawn) {
    const row = rows.find((candidate) => candidate.line === line);
    if (!row) continue;
    const lefts = leftsOf(row, placement, pitch.width, chip.width);
    const drop = line === 'T' || line === 'E' ? placement[line] : undefined;
    const top = Math.max(drop === undefined ? nextTop : previousTop + drop, freeTop(placed, lefts, chip));
    row.places.forEach((place, index) => {
      placed.push({ ...place, id: `${line}${index + 1}`, top, left: lefts[index] ?? 0 });
    });
    if (drop === undefined) previousTop = top;
    nextTop = drop === undefined ? top + chip.height : nextTop + drop;
  }
  const lowest = Math.max(1, ...placed.map(({ top }) => top));
  const height = Math.max(pitch.height, lowest + chip.height);
  const stretch = (height - chip.height) / lowest;
  return { places: placed.map((place) => ({ ...place, top: place.top * stretch })), height };
}

/** How many places to the right a line moves that stands beside another one. */
const asides: Partial<Record<PitchLine, number>> = { A: 0.5, T: -0.5 };

function leftsOf(
  { line, places }: PitchRow,
  { forwardsApart = false, sideBySide = false }: ModulePlacement,
  width: number,
  chipWidth: number,
): number[] {
  const count = places.length;
  const spread = line === 'A' && !forwardsApart ? undefined : spreads[line];
  const step = spread && count > 1 ? (width * spread - chipWidth) / (count - 1) : 0;
  const middle = width / 2 + (sideBySide ? (asides[line] ?? 0) * chipWidth : 0);
  return places.map(
    (_, index) => middle + (index - (count - 1) / 2) * Math.max(step, chipWidth) - chipWidth / 2,
  );
}

/** The first height at which nothing above is in the way. */
function freeTop(above: readonly PlacedPlace[], lefts: readonly number[], chip: Size): number {
  // Places side by side may be a fraction of a pixel closer than they were meant to be.
  const covers = (left: number) => lefts.some((own) => chip.width - Math.abs(own - left) > 0.01);
  return Math.max(0, ...above.filter(({ left }) => covers(left)).map(({ top }) => top + chip.height));
}
