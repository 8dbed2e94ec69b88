import type { ColorName } from '../theme/palette';
import { theme } from '../theme/theme';

const plainFills: readonly (ColorName | undefined)[] = ['transparent', theme.palette.background.input];

/** A text field without a colour of its own is see-through, also where a select would be filled. */
export const fieldFill = (backgroundColor?: ColorName) =>
  plainFills.includes(backgroundColor) ? undefined : backgroundColor;
