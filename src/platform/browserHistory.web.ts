import type { LinkingOptions } from '@react-navigation/native';
import { isPageCovered } from './backKey.web';
import { keepWindowEntry } from './windowEntry.web';

/** Missing in older browsers. */
const { navigation } = window as { navigation?: EventTarget };

interface NavigateEvent extends Event {
  navigationType: 'push' | 'reload' | 'replace' | 'traverse';
  /** False for the app's own steps through the history. */
  userInitiated: boolean;
}

/** The state of an entry below the app's first page: a way back that leaves the app at once cannot be held up. */
const BELOW = 'below';
if (history.state === null) history.replaceState(BELOW, '');
if (history.state === BELOW) history.pushState(null, '');
window.addEventListener('popstate', (event) => {
  if (event.state !== BELOW) return;
  // The pages' own listener would take the entry for a page's.
  event.stopImmediatePropagation();
  if (!isPageCovered()) return history.back();
  // Browsers pass over entries that were added without a touch, the page's own among them.
  closeWindow();
  history.forward();
});

function closeWindow() {
  for (const type of ['keydown', 'keyup']) {
    document.dispatchEvent(new KeyboardEvent(type, { key: 'Escape', bubbles: true }));
  }
}

/** As on a phone, the way back first closes what lies over the page. */
if (!navigation) keepWindowEntry(closeWindow);
navigation?.addEventListener('navigate', (event) => {
  const { navigationType, userInitiated, cancelable } = event as NavigateEvent;
  if (navigationType !== 'traverse' || !userInitiated || !cancelable || !isPageCovered()) return;
  event.preventDefault();
  closeWindow();
});

/** Lets the browser's back and forward lead from page to page, all of which share the app's one address. */
export const browserHistory: LinkingOptions<object> = {
  prefixes: [],
  getPathFromState: () => location.pathname + location.search,
  getStateFromPath: () => undefined,
};
