/*
 * Draws the credits with an optional icon, an optional signed difference and a caption.
 * `CreditsFigureProps` is the part that `CreditsHeader` takes over and hands through, while
 * `CreditsCounterProps` adds the caption, the icon and the frame. The defaults stand in the
 * parameter list, so a wrapper may pass undefined for whatever it leaves open.
 */
import type { TextStyle } from 'react-native';
import { assets } from '@/assets';
import {
  type ColorName,
  Icon,
  type PictureSource,
  rgba,
  Typography,
  type TypographyProps,
  theme,
  View,
} from '@/components/MD';
import { translation } from '@/i18n';
import { signed } from './matchSides';

export interface CreditsFigureProps {
  /**
   * When missing, no figure is printed, and the colour is chosen as for 0.
   */
  credits?: number;
  /** Shown beside the figure unless it is 0. */
  difference?: number | null;
  /**
   * In px, unlike `differenceFontSize`, which names a variant of `Typography`.
   */
  creditsFontSize?: number;
  creditsWeight?: TextStyle['fontWeight'];
  creditsColor?: ColorName;
  differenceFontSize?: TypographyProps['variant'];
  differenceWeight?: TextStyle['fontWeight'];
  positiveColor?: ColorName;
  /**
   * Used for credits below 0 as well as for a negative difference.
   */
  negativeColor?: ColorName;
  /** Of the figure's row, in px. */
  minWidth?: number;
  containerBackgroundColor?: ColorName;
  containerBorderColor?: ColorName;
}

export interface CreditsCounterProps extends CreditsFigureProps {
  title?: string;
  /**
   * Hides the caption even if a `title` is given.
   */
  noTitle?: boolean;
  icon?: PictureSource;
  iconSize?: number;
  /** Anywhere else there is no icon. */
  iconPosition?: 'left' | 'right' | (string & {});
  /** In units of 4 px. */
  borderRadius?: number;
  borderWidth?: number;
  /** In units of 8 px. */
  px?: number;
  py?: number;
}

/** A manager's credits in a box. They may be negative. */
export function CreditsCounter({
  credits,
  difference,
  title = translation.t('credits_remaining'),
  noTitle = false,
  icon = assets.icons.colored.dollar,
  iconSize = 20,
  iconPosition = 'left',
  creditsFontSize = 24,
  creditsWeight = 900,
  creditsColor = 'warning',
  differenceFontSize = 'h7',
  differenceWeight = 700,
  positiveColor = 'contrast',
  negativeColor = 'error',
  minWidth = 120,
  containerBackgroundColor = rgba(theme.palette.background.secondary, 0.5),
  containerBorderColor = 'red',
  borderRadius = 3,
  borderWidth = 1,
  px = 2,
  py = 1,
}: CreditsCounterProps) {
  // Made once and placed on one side of the figure at most, depending on `iconPosition`.
  const coin = <Icon src={icon} fontSize={iconSize} />;
  // Credits of -5 with a difference of 12 show -5 in `negativeColor` and the 12 in
  // `positiveColor`. Credits of 0 keep `creditsColor`, and a difference of 0, null or undefined is
  // left out.
  return (
    <View
      centerCenter
      backgroundColor={containerBackgroundColor}
      borderColor={containerBorderColor}
      borderWidth={borderWidth}
      borderRadius={borderRadius}
      px={px}
      py={py}
    >
      <View direction="row" centerCenter spacing={0.8} minWidth={minWidth}>
        {iconPosition === 'left' ? coin : null}
        <Typography
          variant="h4"
          fontSize={creditsFontSize}
          weight={creditsWeight}
          color={(credits ?? 0) < 0 ? negativeColor : creditsColor}
          testID="credits-left"
        >
          {credits}
        </Typography>
        {iconPosition === 'right' ? coin : null}
        {difference ? (
          <Typography
            variant={differenceFontSize}
            weight={differenceWeight}
            color={difference > 0 ? positiveColor : negativeColor}
            testID="credits-difference"
          >
            {signed(difference)}
          </Typography>
        ) : null}
      </View>
      {noTitle ? null : (
        <Typography variant="body2" color="textSecondary">
          {title}
        </Typography>
      )}
    </View>
  );
}
