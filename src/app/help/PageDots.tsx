import Animated from 'react-native-reanimated';
import { mainColor, theme, View } from '@/components/MD';

interface PageDotsProps {
  count: number;
  current: number;
}

export function PageDots({ count, current }: PageDotsProps) {
  return (
    <View direction="row" justify="center" spacing={1}>
      {Array.from({ length: count }, (_, page) => (
        <Animated.View
          // biome-ignore lint/suspicious/noArrayIndexKey: a dot is its place
          key={page}
          style={[styles.dot, { backgroundColor: page === current ? CURRENT : OTHER }]}
        />
      ))}
    </View>
  );
}

const CURRENT = mainColor(theme.palette, 'wisdom');
const OTHER = theme.palette.colors.grey[600];

const styles = {
  dot: {
    width: 12,
    height: 12,
    borderRadius: 6,
    transitionProperty: 'backgroundColor',
    transitionDuration: 300,
  },
} as const;
