import type { LinkingOptions } from '@react-navigation/native';

/** Lets the browser's back and forward lead from page to page, all of which share the app's one address. */
export const browserHistory: LinkingOptions<object> = {
  prefixes: [],
  getPathFromState: () => location.pathname + location.search,
  getStateFromPath: () => undefined,
};
