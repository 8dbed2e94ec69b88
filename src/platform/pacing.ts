/** How long work may keep the screen from drawing, in ms: half a frame. */
const LONGEST_STRETCH = 8;

/**
 * For long work on the one thread that also draws. Awaited between two steps, the function that this gives lets the
 * screen draw and people tap whenever they have waited long enough.
 */
export function startPacing(): () => Promise<void> {
  let stretchStart = performance.now();
  return async () => {
    if (performance.now() - stretchStart < LONGEST_STRETCH) return;
    await new Promise((resolve) => setTimeout(resolve));
    stretchStart = performance.now();
  };
}
