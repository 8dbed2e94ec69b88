import { theme } from '@/components/MD';

/** In px: the column in the middle of a window that is wider than a phone's. */
export const guideWidth = (windowWidth: number) => Math.min(windowWidth, theme.breakpoints.values.sm);

/** The smallest phones: names need the room that figures take elsewhere. */
export const isNarrow = (windowWidth: number) => windowWidth < 360;
