/*
 * Draws a header's icon in the way `iconType` asks for: an element is returned as it is, a glyph
 * takes the theme's text colour, and anything else is drawn as a picture.
 */
import type { ReactNode } from 'react';
import { type GlyphName, Icon } from '../Icon/Icon';
import type { PictureSource } from '../Image/pictureSource';
import { theme } from '../theme/theme';

/** The icon before a header's title: a picture unless `iconType` says otherwise. */
export type HeaderIconProps =
  | { iconType?: 'image'; icon?: PictureSource; imageRound?: boolean }
  | { iconType: 'icon'; icon?: GlyphName; imageRound?: never }
  | { iconType: 'element'; icon?: ReactNode; imageRound?: never };

export function HeaderIcon({ header, size }: { header: HeaderIconProps; size: number }) {
  // Checked first, so a header without an icon takes up no room.
  if (!header.icon) return null;
  if (header.iconType === 'element') return header.icon;
  if (header.iconType === 'icon')
    return <Icon name={header.icon} fontSize={size} color={theme.palette.text.primary} />;
  return <Icon src={header.icon} fontSize={size} round={header.imageRound} />;
}
