import type { LinkingOptions } from '@react-navigation/native';

/** Phones have their own way back. */
export const browserHistory: LinkingOptions<object> | undefined = undefined;
