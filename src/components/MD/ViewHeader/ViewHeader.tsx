import type { TypographyProps } from '../Typography/Typography';
import { HEADER_LINE, type HeaderProps, HeaderRow, type HeaderSize } from './HeaderRow';

export type ViewHeaderProps = HeaderProps & {
  size?: HeaderSize;
  /** Children then wrap onto a line of their own. */
  fullWidth?: boolean;
  /** The line underneath, or a border text in its place. */
  divider?: boolean | string;
};

const titleLooks: Record<HeaderSize, TypographyProps> = {
  xSmall: { variant: 'h7' },
  small: { variant: 'h6' },
  medium: { variant: 'h5' },
  large: { variant: 'h4' },
  xLarge: { variant: 'h6' },
  xxLarge: { variant: 'h6', fontSize: 22 },
};

/** Opens a section of a page. */
export function ViewHeader({
  size = 'medium',
  fullWidth = true,
  divider = true,
  py = 2,
  px = 1,
  ...header
}: ViewHeaderProps) {
  const isSmall = size === 'xSmall' || size === 'small' || size === 'medium';
  return (
    <HeaderRow
      borderBottom={divider === true ? HEADER_LINE : divider || undefined}
      {...header}
      py={py}
      px={px}
      iconPixels={size === 'xSmall' ? 14 : 20}
      titleLook={titleLooks[size]}
      gap={isSmall ? 1 : 2}
      fullWidth={fullWidth}
    />
  );
}
