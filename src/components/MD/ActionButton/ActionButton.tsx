/*
 * Draws a pill out of a `Tooltip`, which takes the press and the longer title, and a `View`, which
 * gives the look. The remaining props are spread on the `View` after the defaults, so a caller's
 * `minHeight` or `borderRadius` wins over the one set here.
 */
import { CircularProgress } from '../CircularProgress/CircularProgress';
import { rgba } from '../colors/shades';
import { type GlyphName, Icon } from '../Icon/Icon';
import type { PictureSource } from '../Image/pictureSource';
import { Tooltip } from '../Tooltip/Tooltip';
import { Typography } from '../Typography/Typography';
import type { ColorName } from '../theme/palette';
import { theme } from '../theme/theme';
import { View } from '../View/View';
import type { ViewProps } from '../View/ViewProps';

interface ActionButtonProps extends Omit<ViewProps, 'children' | 'gradient' | 'backgroundColor' | 'onClick'> {
  text: string;
  /** What the button does, in more words than stand on it: a long press shows them. */
  title?: string;
  onClick?: () => void;
  icon?: GlyphName;
  /** In place of the glyph. */
  iconSrc?: PictureSource;
  /**
   * Without it the pill is half-transparent black, and `gradient` has no effect.
   */
  color?: ColorName;
  /** Draws `color` as its gradient. */
  gradient?: boolean;
  bold?: boolean;
  /** Taps still count. */
  loading?: boolean;
  textColor?: ColorName;
}

/** A small pill with an icon and a word. */
export function ActionButton({
  text,
  title = text,
  icon,
  iconSrc,
  color,
  gradient = false,
  bold = false,
  loading = false,
  textColor = theme.palette.text.primary,
  py = 1,
  px = 1.5,
  onClick,
  ...box
}: ActionButtonProps) {
  // The title falls back to the text, and then there is no hint, which would only repeat the
  // label. In front of the text, the progress circle takes the place of an icon, and `loading`
  // shows it even on a button that has none.
  return (
    <Tooltip title={title} onPress={onClick} accessibilityHint={title === text ? undefined : title}>
      <View
        direction="row"
        centerCenter
        spacing={0.75}
        minHeight={44}
        borderRadius={theme.borders.borderRadius.lg}
        backgroundColor={color ?? rgba('black', 0.5)}
        gradient={gradient && color ? color : undefined}
        py={py}
        px={px}
        {...box}
      >
        {loading ? (
          <CircularProgress size={12} color={textColor} />
        ) : icon || iconSrc ? (
          <Icon name={icon} src={iconSrc} fontSize="small" color={textColor} />
        ) : null}
        <Typography variant="body2" color={textColor} weight={bold ? 600 : 400} capitalize noWrap>
          {text}
        </Typography>
      </View>
    </Tooltip>
  );
}
