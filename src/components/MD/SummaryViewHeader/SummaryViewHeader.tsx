/*
 * Turns a size name into the title look, icon size and gap that HeaderRow draws. The remaining
 * props are spread before those three, so a caller cannot override them that way.
 */
import type { TypographyProps } from '../Typography/Typography';
import { theme } from '../theme/theme';
import { HEADER_LINE, type HeaderProps, HeaderRow, type HeaderSize } from '../ViewHeader/HeaderRow';

export type SummaryViewHeaderProps = HeaderProps & {
  size?: HeaderSize;
  iconSize?: HeaderSize;
  /** In place of upper case. */
  capitalizeSummaryText?: boolean;
};

const titleLooks: Record<HeaderSize, TypographyProps> = {
  xSmall: { variant: 'h9' },
  small: { variant: 'h8' },
  medium: { variant: 'h7' },
  large: { variant: 'h6' },
  xLarge: { variant: 'h5' },
  xxLarge: { variant: 'h4', fontSize: 22 },
};

const { size: fontSizes } = theme.typography;
/**
 * A header of size xSmall takes fontSizes.xxs whatever iconSize says, so the xSmall entry here
 * serves larger headers that ask for a small icon.
 */
const iconSizes: Record<HeaderSize, number> = {
  xSmall: fontSizes.sm,
  small: fontSizes.sm,
  medium: fontSizes.md,
  large: fontSizes.lg,
  xLarge: fontSizes.xl,
  xxLarge: 22,
};

/** The compact header of a summary, always over a thin line. */
export function SummaryViewHeader({
  size = 'medium',
  iconSize = size,
  capitalizeSummaryText = false,
  ...header
}: SummaryViewHeaderProps) {
  // Holds one flag or the other, so the title is never told to capitalize and to use upper case at
  // once.
  const titleCase = capitalizeSummaryText ? { capitalize: true } : { uppercase: true };
  return (
    <HeaderRow
      borderBottom={HEADER_LINE}
      {...header}
      iconPixels={size === 'xSmall' ? fontSizes.xxs : iconSizes[iconSize]}
      titleLook={{ ...titleLooks[size], ...titleCase }}
      gap={size === 'xSmall' ? 0.5 : 1}
    />
  );
}
