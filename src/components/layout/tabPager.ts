import { Platform } from 'react-native';

/**
 * The style of a set of tabs. A browser would scroll sideways to a hidden tab whose control gets the focus, and never
 * back.
 */
export const tabPager: object = Platform.OS === 'web' ? { overflow: 'clip' } : {};
