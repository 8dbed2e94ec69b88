import { theme } from '../theme/theme';
import type { FontSizeName } from '../theme/typography';

/** Height in px, paddings in units of 8 px; the label of a "text" button may be larger than the others'. */
function size(height: number, py: number, px: number, label: FontSizeName, bareLabel = label) {
  const { size: fontSizes } = theme.typography;
  return { height, py, px, fontSize: fontSizes[label], bareFontSize: fontSizes[bareLabel] };
}

const xxSmall = size(20, 0.45, 0.8, 'xxs');
const xSmall = size(25, 0.55, 1, 'xs');
const small = size(32, 0.75, 2, 'sm', 'md');
const medium = size(40, 1.25, 2, 'sm', 'md');
const large = size(47, 1.5, 3.5, 'md', 'lg');
const xLarge = size(57, 2, 4.5, 'lg');

export const defaultSize = size(40, 1.25, 3, 'sm');

export const buttonSizes = {
  xxSmall,
  xxs: xxSmall,
  xSmall,
  xs: xSmall,
  small,
  sm: small,
  medium,
  md: medium,
  large,
  lg: large,
  xLarge,
  xl: xLarge,
};
