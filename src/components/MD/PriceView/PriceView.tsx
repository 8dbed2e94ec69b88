import type { TextStyle } from 'react-native';
import { Coin } from '../Coin/Coin';
import { Typography, type TypographyProps } from '../Typography/Typography';
import type { FontSizeName } from '../theme/typography';
import { useViewport } from '../View/useViewport';
import { View } from '../View/View';

type SizeName = 'large' | 'medium' | 'small';

export interface PriceViewProps {
  price?: number | string | null;
  /** A number is the coin's size, and the figure's on a screen as high as `REFERENCE_HEIGHT`. */
  size?: SizeName | number;
  /** Gives the figure its size in place of `size`. */
  variant?: TypographyProps['variant'];
  /** In units of 8 px. */
  spacing?: number;
  color?: TypographyProps['color'];
  /** The coin comes after the figure. */
  endIcon?: boolean;
  /** Of the coin, in px. */
  iconSize?: number;
  centerCenter?: boolean;
  weight?: TextStyle['fontWeight'];
}

const REFERENCE_HEIGHT = 932;

const sizes: Readonly<Record<SizeName, { spacing: number; iconSize: number; fontSize: FontSizeName }>> = {
  large: { spacing: 1, iconSize: 23, fontSize: '3xl' },
  medium: { spacing: 0.5, iconSize: 16, fontSize: 'xl' },
  small: { spacing: 0.3, iconSize: 13, fontSize: 'sm' },
};

/** A price in credits. */
export function PriceView({
  price,
  size = 'medium',
  variant,
  spacing,
  color = 'textPrimary',
  endIcon = false,
  iconSize,
  centerCenter = true,
  weight = 900,
}: PriceViewProps) {
  const { height } = useViewport();
  const look =
    typeof size === 'number'
      ? { spacing: 0.3, iconSize: size, fontSize: (size * height) / REFERENCE_HEIGHT }
      : sizes[size];
  const coin = <Coin size={iconSize ?? look.iconSize} />;
  return (
    <View direction="row" centerCenter={centerCenter} spacing={spacing ?? look.spacing}>
      {endIcon ? null : coin}
      <Typography
        variant={variant}
        fontSize={variant ? undefined : look.fontSize}
        color={color}
        weight={weight}
      >
        {price ?? 0}
      </Typography>
      {endIcon ? coin : null}
    </View>
  );
}
