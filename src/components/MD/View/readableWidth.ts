import { theme } from '../theme/theme';

/** In px: the column in the middle of a window that is wider than is pleasant to read. */
export const readableWidth = (windowWidth: number) => Math.min(windowWidth, theme.breakpoints.values.md);
