import { inTime } from './inTime';

/** A tab that is being closed, or loaded anew, keeps its lock for a moment. In ms. */
const SLOWEST_CLOSING = 3000;

const own = new Set<string>();

/** Old browsers, and all of them on a page without TLS, lack the lock: then every other tab counts as closed. */
export function nameTab(name: string): void {
  if (own.has(name)) return;
  own.add(name);
  navigator.locks?.request(name, () => new Promise(() => {}));
}

export async function isTabClosed(name: string): Promise<boolean> {
  const isFree = navigator.locks?.request(name, () => true) ?? Promise.resolve(true);
  return inTime(isFree, SLOWEST_CLOSING).catch(() => false);
}
