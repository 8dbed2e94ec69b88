/*
 * Builds a coin from a round golden view with a dollar sign in it, and sets an optional figure
 * after it.
 */
import { rgba } from '../colors/shades';
import { Typography, type TypographyProps } from '../Typography/Typography';
import { View } from '../View/View';

export interface CoinBadgeProps {
  /** The figure after the coin. */
  value?: string | number | null;
  size?: number;
  variant?: TypographyProps['variant'];
  /** A dark rim in place of the golden one. */
  bordered?: boolean;
}

/**
 * Half transparent, so the gold shines through the sign and the dark rim.
 */
const SHADE = rgba('black', 0.5);

/**
 * The sign scales with the coin: at 40 px its font size is 40 / 1.3, about 30.8. A `value` of 0 is
 * shown; null and undefined leave the coin alone.
 */
export function CoinBadge({ value, size = 40, variant = 'h1', bordered = false }: CoinBadgeProps) {
  return (
    <View direction="row" centerCenter spacing={1}>
      <View
        centerCenter
        borderRadius={100}
        backgroundColor="#F4BB68"
        border={`solid 1px ${bordered ? SHADE : '#C89347'}`}
        style={{ width: size, height: size }}
      >
        <Typography variant="h5" color={SHADE} fontSize={size / 1.3}>
          $
        </Typography>
      </View>
      {value == null ? null : (
        <Typography variant={variant} color="light" weight={900}>
          {value}
        </Typography>
      )}
    </View>
  );
}
