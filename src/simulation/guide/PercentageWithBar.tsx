import type { TextStyle } from 'react-native';
import { type NamedColor, Typography, View } from '@/components/MD';

interface PercentageWithBarProps {
  usedPerc: number | string;
  /** What fills the whole bar. */
  totPerc: number;
  size?: 'small' | 'medium' | 'large';
  /** Of the bar, in px; as its size says unless given. */
  width?: number;
  height?: number;
  fontSize?: number;
  fontWeight?: TextStyle['fontWeight'];
  /** Of the bar and the room beside it, in px. */
  minWidth?: number;
  /** Of the fill; unless given it tells whether there is more than fits. */
  getColor?: () => NamedColor;
}

const sizes = {
  small: { width: 42, height: 17, fontSize: 12, spacing: 0.5 },
  medium: { width: 60, height: 25, fontSize: 14, spacing: 1 },
  large: { width: 70, height: 30, fontSize: 16, spacing: 1 },
};

/** A percentage written over a bar that shows it. */
export function PercentageWithBar({
  usedPerc,
  totPerc,
  size = 'medium',
  width = sizes[size].width,
  height = sizes[size].height,
  fontSize = sizes[size].fontSize,
  fontWeight = 400,
  minWidth = 100,
  getColor,
}: PercentageWithBarProps) {
  const isWithin = Number(usedPerc) <= totPerc;
  const filled = isWithin ? (Number(usedPerc) / totPerc) * width : width;
  return (
    <View
      direction="row"
      spacing={sizes[size].spacing}
      justify="flex-end"
      alignItems="center"
      minWidth={minWidth}
    >
      <View gradient="dark" overflowHidden borderRadius={10} minWidth={width} minHeight={height}>
        <View
          gradient={getColor?.() ?? (isWithin ? 'success' : 'error')}
          borderRadius={1}
          style={{ width: filled, height }}
        />
      </View>
      <View style={styles.label}>
        <Typography uppercase color="white" fontSize={fontSize} weight={fontWeight}>
          {`${usedPerc}%`}
        </Typography>
      </View>
    </View>
  );
}

const styles = { label: { position: 'absolute', left: 10 } } as const;
