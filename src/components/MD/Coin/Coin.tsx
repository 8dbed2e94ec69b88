/*
 * Sets a coin picture before an optional figure in one centred row.
 */
import { assets } from '@/assets';
import { Icon } from '../Icon/Icon';
import { Typography, type TypographyProps } from '../Typography/Typography';
import { View } from '../View/View';

export interface CoinProps {
  /** The figure after the coin. */
  value?: string | number | null;
  size?: number;
  variant?: TypographyProps['variant'];
  textColor?: TypographyProps['color'];
  spacing?: number;
}

/**
 * The figure is left out for null and undefined alone: a `value` of 0 is still shown, which a
 * plain truth test would drop.
 */
export function Coin({ value, size = 40, variant = 'h1', textColor = 'light', spacing = 1 }: CoinProps) {
  return (
    <View direction="row" centerCenter spacing={spacing}>
      <Icon src={assets.icons.colored.dollar} fontSize={size} />
      {value == null ? null : (
        <Typography variant={variant} color={textColor}>
          {value}
        </Typography>
      )}
    </View>
  );
}
