/*
 * Lays out a section header as a row: icon and title share an inner box, and children, if there
 * are some, get a second box that takes the room left over. The caller's box props are spread
 * before the row's own, so direction, alignment, spacing and wrapping stay fixed whatever the
 * caller passes.
 */
import type { ReactNode } from 'react';
import { alpha } from '../colors/shades';
import { Typography, type TypographyProps } from '../Typography/Typography';
import { theme } from '../theme/theme';
import { View } from '../View/View';
import type { ViewProps } from '../View/ViewProps';
import { HeaderIcon, type HeaderIconProps } from './HeaderIcon';

export type HeaderSize = 'xSmall' | 'small' | 'medium' | 'large' | 'xLarge' | 'xxLarge';

interface HeaderContentProps {
  /** A text or rich text. */
  title?: ReactNode;
  /** Where icon and title stand along the row. */
  align?: 'flex-start' | 'center' | 'flex-end';
  /** Across the box of the children, which follow the title. */
  childrenAlign?: ViewProps['alignItems'];
  children?: ReactNode;
}

type BoxProps = Omit<ViewProps, keyof HeaderContentProps | 'direction' | 'fullWidth' | 'divider'>;

/** What callers may say about any section header. */
export type HeaderProps = HeaderContentProps & HeaderIconProps & BoxProps;

interface HeaderLookProps {
  iconPixels: number;
  titleLook: TypographyProps;
  /** Between icon and title. */
  gap: number;
  fullWidth?: boolean;
}

/**
 * A border text, not a style: it is meant for props such as `borderBottom`, which View parses.
 */
export const HEADER_LINE = `solid 1px ${alpha(theme.palette.background.opposite.strong, 0.1)}`;

export function HeaderRow(props: HeaderProps & HeaderLookProps) {
  // The icon's props are taken out so that they do not travel on to View with `box`. HeaderIcon
  // still reads them from the whole `props`.
  const {
    title,
    align = 'flex-start',
    childrenAlign = 'flex-start',
    children,
    icon,
    iconType,
    imageRound,
    iconPixels,
    titleLook,
    gap,
    fullWidth = false,
    ...box
  } = props;
  return (
    <View {...box} direction="row" alignItems="center" spacing={3} wrap fullWidth={fullWidth}>
      <View
        direction="row"
        spacing={gap}
        alignItems={align === 'flex-end' ? 'flex-end' : 'center'}
        justify={align}
        fullWidth={fullWidth}
        style={styles.shrinking}
      >
        <HeaderIcon header={props} size={iconPixels} />
        {title ? (
          <Typography role="heading" {...titleLook} style={styles.shrinking}>
            {title}
          </Typography>
        ) : null}
      </View>
      {children ? (
        <View flex1 alignItems={childrenAlign}>
          {children}
        </View>
      ) : null}
    </View>
  );
}

/**
 * Platform views do not shrink by default. Both the inner box and the title need this, or a long
 * title would run out of the row instead of breaking into lines.
 */
const styles = { shrinking: { flexShrink: 1 } };
