/*
 * Shows a club as its name on the club's colours, with a mark before or after it, or as the mark
 * alone. The lower-cased team finds the colours and the pictures, while the table of short names
 * is asked with team as it was given. The mark is built once, and logoAlign decides on which side
 * it is placed.
 */
import { memo } from 'react';
import { pictureAt, teams } from '@/assets';
import { mapTeamsLongToShort } from '@/store/records/teams';
import { rgba } from '../colors/shades';
import { compare } from '../compare';
import { Icon } from '../Icon/Icon';
import { Typography, type TypographyProps } from '../Typography/Typography';
import { theme } from '../theme/theme';
import { View } from '../View/View';
import type { ViewProps } from '../View/ViewProps';

export interface TeamWithColorProps
  extends Pick<ViewProps, 'direction' | 'spacing' | 'px' | 'py' | 'minWidth' | 'sx'> {
  /** The club's long name, or the code of one that has none. */
  team?: string | null;
  /** The club's own logo, or a dot in its main colour. */
  logo?: 'official' | 'color' | boolean;
  /** In px. */
  logoSize?: number;
  logoAlign?: 'left' | 'right';
  /**
   * The box then carries team as its label and acts as an image, so that screen readers still
   * learn which club it is.
   */
  noText?: boolean;
  /** The club's code in place of its name. */
  shorter?: boolean;
  uppercase?: boolean;
  variant?: TypographyProps['variant'];
  textColor?: TypographyProps['color'];
  /**
   * Spread last on the name, so a variant, color, uppercase or maxLines in it beats the props
   * above.
   */
  textProps?: TypographyProps;
  noBackground?: boolean;
  border?: boolean;
  width?: number | `${number}%`;
}

/** Below it a badge's emblem blurs, while the shirt's pattern still tells the clubs apart. */
const SMALLEST_BADGE = 20;

const LIGHT_LINE = `solid 1px ${rgba('white', 0.5)}`;

/** A club's name on the club's colours, its logo, or both. */
export const TeamWithColor = memo(function TeamWithColor({
  team,
  logo,
  logoSize = 30,
  logoAlign = 'left',
  noText = false,
  shorter = false,
  uppercase = true,
  variant = 'h6',
  textColor = theme.palette.text.strong,
  textProps,
  noBackground = false,
  border = false,
  direction = 'row',
  spacing = 0.5,
  px = noBackground ? 0 : 2,
  py = noBackground ? 0 : 0.5,
  minWidth,
  width,
  sx,
}: TeamWithColorProps) {
  // Null, undefined and an empty string draw nothing, so the lookups below can rely on a real
  // string.
  if (!team) return null;
  const colors = theme.specific.teams[team.toLowerCase()];
  const background = noBackground
    ? undefined
    : { gradient: true, backgroundColor: colors?.secondaryColor, backgroundColor2: colors?.mainColor };
  // Both true and 'color' give the dot; only 'official' asks for a picture.
  const mark = logo ? <ClubMark team={team} official={logo === 'official'} size={logoSize} /> : null;
  return (
    <View
      {...background}
      centerCenter
      direction={direction}
      px={px}
      py={py}
      borderRadius={theme.borders.borderRadius.sm}
      spacing={spacing}
      minWidth={minWidth}
      border={border ? LIGHT_LINE : undefined}
      style={{ width }}
      sx={sx}
      {...(noText && { accessible: true, role: 'img', 'aria-label': team })}
    >
      {logoAlign === 'left' && mark}
      {noText ? null : (
        <Typography variant={variant} color={textColor} uppercase={uppercase} maxLines={1} {...textProps}>
          {(shorter && mapTeamsLongToShort[team]) || team}
        </Typography>
      )}
      {logoAlign === 'right' && mark}
    </View>
  );
}, compare);

function ClubMark({ team, official, size }: { team: string; official: boolean; size: number }) {
  const key = team.toLowerCase();
  if (official) {
    // Size 19 looks among the shirts, size 20 among the badges. If there is no picture, nothing is
    // drawn: the dot does not step in for it.
    const picture = pictureAt(size < SMALLEST_BADGE ? teams.shirts : teams.loghi, key);
    return picture ? <Icon src={picture} fontSize={size} resizeMode="contain" /> : null;
  }
  // A club without known colours leaves the dot unfilled, hence the optional access.
  return (
    <View
      borderRadius={100}
      border={LIGHT_LINE}
      backgroundColor={theme.specific.teams[key]?.mainColor}
      style={{ width: size, height: size }}
    />
  );
}
