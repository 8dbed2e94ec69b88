import type { ReactNode } from 'react';
import type { ViewStyle } from 'react-native';
import type { KitStyle } from '../styles/KitStyle';
import { type ColorName, mainColor } from '../theme/palette';
import { theme } from '../theme/theme';
import { View } from '../View/View';

interface HighlightBoxProps {
  /** Of both the panel and its bar; without it the panel is a card and the bar stands out. */
  color?: ColorName;
  style?: KitStyle<ViewStyle>;
  children: ReactNode;
}

export function HighlightBox({ color, style, children }: HighlightBoxProps) {
  const { palette, borders } = theme;
  const fill = color && mainColor(palette, color);
  return (
    <View
      px={2}
      py={3}
      direction="row"
      borderRadius={borders.borderRadius.card}
      fullWidth
      wrap
      backgroundColor={fill ?? palette.background.secondary}
      style={style}
    >
      <View mr={2} backgroundColor={fill ?? palette.primary.main} style={{ width: 7 }} />
      <View flex1>{children}</View>
    </View>
  );
}
