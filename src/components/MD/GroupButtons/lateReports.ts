/** In ms: lets the selector set off before the screen starts to work on the change. */
const DELAY = 50;

const waiting = new Set<() => void>();

/** Reports a choice a little later, or when the next touch begins: a busy phone may hear that one first. */
export function reportLater(report: () => void) {
  function reportOnce() {
    if (waiting.delete(reportOnce)) report();
  }
  waiting.add(reportOnce);
  setTimeout(reportOnce, DELAY);
}

/** For the root of a page or window: what is pressed there knows of every choice that was made before. */
export const choicesFirst = {
  onStartShouldSetResponderCapture() {
    for (const report of waiting) report();
    return false;
  },
};
