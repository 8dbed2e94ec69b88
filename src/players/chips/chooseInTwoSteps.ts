interface Choice {
  /** Empties the selection, so that nobody goes on with what was computed from the old one. */
  clear: () => void;
  choose: () => void;
}

export type ChipRow = 'strategy' | 'league' | 'index';

const STEP_MS = 100;

const waiting = new Map<string, ReturnType<typeof setTimeout>>();

/**
 * Changes what a row of chips selects. The timers belong to no view: a choice is carried out even if its page is left
 * at once. A newer tap on the same row replaces an older one.
 */
export function chooseInTwoSteps(row: ChipRow, { clear, choose }: Choice) {
  clearTimeout(waiting.get(row));
  const next = (step: () => void) => waiting.set(row, setTimeout(step, STEP_MS));
  next(() => {
    // Set before `clear` runs: what clearing breaks must not leave the selection empty.
    next(() => {
      waiting.delete(row);
      choose();
    });
    clear();
  });
}
