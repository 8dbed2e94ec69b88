/*
 * Lays out empty pitches and checks the geometry: places keep clear of each other, stay inside the
 * pitch and follow the order of the lines. `layOut` chains the real steps, from the chip's size
 * through the rows to the positions, so a change in any of them can show up here.
 */
import { type CardMode, CREATION_MODE, LINEUP_MODE } from '../card/cardModes';
import { placeSize } from './chipSizes';
import { modulesOf } from './modulesOf';
import type { PitchUse } from './PitchUse';
import { pitchRows } from './pitchRows';
import { type PlacedPlace, placeRows } from './placement';

const uses: PitchUse[] = [
  { formazioneTipo: true },
  { formazioneTipo: true, mode: 'faces' },
  { isMantra: true },
  { isMantra: true, mode: 'faces' },
  { classicTipo: true },
  { mode: 'manager' },
  {},
];

const modes: CardMode[] = [LINEUP_MODE, CREATION_MODE];

function layOut(use: PitchUse, module: string, width: number, mode: CardMode = LINEUP_MODE) {
  const chip = placeSize(use, mode, width);
  // Without players each place is still made, since their number comes from the module alone.
  const rows = pitchRows(use, module, { players: [] });
  // The 531 px are a minimum: the height that comes back may be larger, and the checks have to use
  // that one.
  return { chip, ...placeRows(use, module, rows, { width, height: 531 }, chip) };
}

test.each([320, 390, 500])('no place covers another one or leaves a pitch %d px wide', (width) => {
  const faults: unknown[] = [];
  for (const use of uses) {
    for (const module of modulesOf(use)) {
      for (const mode of modes) {
        const { places, height, chip } = layOut(use, module, width, mode);
        // Being clear in one direction is enough, so wingers may overlap a forward's height when
        // they stand beside him. The 0.1 px absorbs rounding.
        const apart = (one: PlacedPlace, other: PlacedPlace) =>
          Math.abs(one.left - other.left) > chip.width - 0.1 ||
          Math.abs(one.top - other.top) > chip.height - 0.1;
        const covered = places.filter(
          (one, index) => !places.slice(index + 1).every((other) => apart(one, other)),
        );
        const outside = places.filter(
          ({ left, top }) =>
            left < 0 || left + chip.width > width || top < 0 || top + chip.height > height + 0.1,
        );
        if (places.length !== 11 || covered.length > 0 || outside.length > 0 || height > 640)
          faults.push({ use, module, height, covered, outside });
      }
    }
  }
  // Faults are gathered over all uses, modules and modes, so one run lists each combination that
  // fails at this width.
  expect(faults).toEqual([]);
});

test('the forwards stand at the top, the goalkeeper at the bottom, and wingers beside the forward', () => {
  const { places, height, chip } = layOut({ isMantra: true }, '4-3-3', 390);
  const topOf = (id: string) => places.find((place) => place.id === id)?.top;
  expect(topOf('A1')).toBe(0);
  // The lowest line is stretched to end at the pitch's bottom edge; the division and
  // multiplication behind that leave a rounding error.
  expect(topOf('P1')).toBeCloseTo(height - chip.height);
  expect(topOf('T1')).toBeGreaterThan(0);
  // T starts 50 px below the forwards, before stretching, and not a whole chip of 105 px.
  expect(topOf('T1')).toBeLessThan(chip.height);
});
