import type { LinkingOptions } from '@react-navigation/native';
import { isPageCovered } from './backKey.web';

/** Missing in older browsers, where the page below goes back. */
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
window.addEventListener('popstate', ({ state }) => {
  if (state === BELOW) history.back();
});

/** As on a phone, the way back first closes what lies over the page. */
navigation?.addEventListener('navigate', (event) => {
  const { navigationType, userInitiated, cancelable } = event as NavigateEvent;
  if (navigationType !== 'traverse' || !userInitiated || !cancelable || !isPageCovered()) return;
  event.preventDefault();
  for (const type of ['keydown', 'keyup']) {
    document.dispatchEvent(new KeyboardEvent(type, { key: 'Escape', bubbles: true }));
  }
});

/** Lets the browser's back and forward lead from page to page, all of which share the app's one address. */
export const browserHistory: LinkingOptions<object> = {
  prefixes: [],
  getPathFromState: () => location.pathname + location.search,
  getStateFromPath: () => undefined,
};
