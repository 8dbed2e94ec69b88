/*
 * Puts a platform view one pixel thick before each child but the first, upright in a row and lying
 * otherwise; without a divider the children pass through untouched.
 */
import { Children, type ReactNode } from 'react';
import { View as PlatformView, type ViewStyle } from 'react-native';
import { rgba } from '../colors/shades';
import { SPACING_UNIT } from '../styles/processStyle';
import { mainColor, type Palette } from '../theme/palette';
import type { ViewProps } from './ViewProps';

/** The children with one thin line between each two; empty children count for nothing. */
export function withDividers(
  palette: Palette,
  { children, divider, dividerMargin = 0, direction }: ViewProps,
): ReactNode {
  if (!divider) return children;
  // The margin is multiplied here because the line is a bare platform view, which gets no scaling
  // from boxLook.
  const style: ViewStyle = {
    [direction === 'row' ? 'width' : 'height']: 1,
    marginHorizontal: dividerMargin * SPACING_UNIT,
    backgroundColor: divider === true ? rgba('#eee', 0.2) : mainColor(palette, divider),
  };
  const parts: ReactNode[] = [];
  for (const child of Children.toArray(children)) {
    if (parts.length > 0) parts.push(<PlatformView key={`line ${parts.length}`} style={style} />);
    parts.push(child);
  }
  return parts;
}
