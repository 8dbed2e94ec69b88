import { type ReactNode, useState } from 'react';
import Animated from 'react-native-reanimated';
import { clamp } from '../colors/shades';
import { appear } from '../styles/appear';
import { Typography } from '../Typography/Typography';
import { theme } from '../theme/theme';
import { View } from '../View/View';
import type { Tip } from './useTip';

interface ChartTipProps {
  tip: Tip;
  /** In px. */
  chartWidth: number;
  text?: string | null;
  /** Under the text. */
  children?: ReactNode;
}

/** Between the tip and its element, in px. */
const GAP = 8;

/** Stands over the pressed element, or under it where there is no room, and never leaves the chart sideways. */
export function ChartTip({ tip, chartWidth, text, children }: ChartTipProps) {
  const [{ width, height }, setSize] = useState({ width: 0, height: 0 });
  const over = tip.y - height - GAP;
  // Moved and not placed: a box placed near the right edge would be squeezed.
  const transform = [
    { translateX: clamp(tip.x - width / 2, 0, Math.max(0, chartWidth - width)) },
    { translateY: over >= 0 ? over : tip.y + GAP },
  ];
  return (
    <Animated.View
      key={tip.index}
      onLayout={({ nativeEvent }) => setSize(nativeEvent.layout)}
      style={[fadeIn, { transform }]}
    >
      <View
        p={1}
        spacing={0.5}
        borderRadius={theme.borders.borderRadius.xs}
        backgroundColor="black"
        style={{ borderWidth: 0.5, borderColor: 'white' }}
      >
        {text ? <Typography weight={600}>{text}</Typography> : null}
        {children}
      </View>
    </Animated.View>
  );
}

const fadeIn = {
  position: 'absolute',
  pointerEvents: 'none',
  animationName: appear,
  animationDuration: 300,
} as const;
