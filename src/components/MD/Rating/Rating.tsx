import { rgba } from '../colors/shades';
import { type GlyphName, Icon } from '../Icon/Icon';
import { spacingOf } from '../styles/processStyle';
import type { ColorName } from '../theme/palette';
import { View } from '../View/View';

export interface RatingProps {
  value?: number | null;
  /** A number is the stars' size in px, and any other text makes them tiny. */
  size?: 'xLarge' | 'large' | 'medium' | 'small' | number;
  /** The value is drawn to the nearest multiple; 1 draws whole stars only. */
  precision?: 0.5 | 1;
  icon?: GlyphName;
  iconColor?: ColorName;
  emptyIconColor?: ColorName;
  /** On each side of every star, in px. */
  spaceBetween?: number;
  maxStars?: number;
}

const sizes = { xLarge: 30, large: 25, medium: 18, small: 10 };

export function Rating({
  value,
  size = 'medium',
  precision = 0.5,
  icon = 'star',
  iconColor = '#faaf00',
  emptyIconColor = rgba('white', 0.25),
  spaceBetween = size === 'xLarge' || size === 'large' ? 1 : 0,
  maxStars = 5,
}: RatingProps) {
  const starSize = typeof size === 'number' ? size : sizes[size];
  const stars = Math.round((value ?? 0) / precision) * precision;
  return (
    <View direction="row" accessible role="img" aria-label={`${stars.toLocaleString()} / ${maxStars}`}>
      {Array.from({ length: maxStars }, (_, index) => {
        const filled = stars - index;
        const isHalf = filled === 0.5;
        return (
          // biome-ignore lint/suspicious/noArrayIndexKey: a star is its place
          <View key={index} mx={spacingOf(spaceBetween)}>
            <Icon name={icon} fontSize={starSize} color={filled >= 1 ? iconColor : emptyIconColor} />
            {isHalf ? (
              <View overflowHidden style={{ position: 'absolute', width: starSize / 2, height: starSize }}>
                <Icon name={icon} fontSize={starSize} color={iconColor} />
              </View>
            ) : null}
          </View>
        );
      })}
    </View>
  );
}
