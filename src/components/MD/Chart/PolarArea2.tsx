import { arc } from 'd3-shape';
import { useState } from 'react';
import { type GestureResponderEvent, View as PlatformView, Pressable, StyleSheet } from 'react-native';
import Svg, { Circle, G, Path } from 'react-native-svg';
import { Typography } from '../Typography/Typography';
import { theme } from '../theme/theme';
import type { Series } from './bars';
import { ChartTip } from './ChartTip';
import { type Slice, sliceAt, sliceColor, slicesOf } from './slices';
import { useTip } from './useTip';

export interface PolarChartProps {
  data?: readonly { data: Series }[];
  /** The bounds of each slice's value; slices between equal bounds are drawn smallest. */
  min?: readonly (number | null | undefined)[];
  max?: readonly (number | null | undefined)[];
  categories?: readonly string[];
  tooltip?: readonly (string | null | undefined)[];
}

/** The drawing's own units; it is scaled to the width that there is. */
const SIDE = 320;
const CENTRE = SIDE / 2;
const RADIUS = 126;
const INNER_RADIUS = 5;

export function PolarArea2({ data = [], min, max, categories, tooltip }: PolarChartProps) {
  const { tip, showTip } = useTip();
  const [side, setSide] = useState(SIDE);
  const scale = side / SIDE;
  const slices = slicesOf(data, min, max);
  const turn = (2 * Math.PI) / Math.max(1, slices.length);

  function showSlice(index: number) {
    const distance = RADIUS / 2;
    showTip({
      index,
      x: (CENTRE + distance * Math.sin(index * turn)) * scale,
      y: (CENTRE - distance * Math.cos(index * turn)) * scale,
    });
  }

  function handlePress({ nativeEvent }: GestureResponderEvent) {
    const x = nativeEvent.locationX / scale - CENTRE;
    const y = nativeEvent.locationY / scale - CENTRE;
    if (slices.length > 0 && Math.hypot(x, y) <= RADIUS) showSlice(sliceAt(x, y, slices.length));
  }

  return (
    <PlatformView style={styles.square} onLayout={({ nativeEvent }) => setSide(nativeEvent.layout.width)}>
      <Drawing slices={slices} turn={turn} />
      <PlatformView
        onStartShouldSetResponder={() => true}
        onResponderGrant={handlePress}
        style={StyleSheet.absoluteFill}
        testID="polar-slices"
      />
      {slices.map(({ value }, index) => (
        <SliceLabel
          // biome-ignore lint/suspicious/noArrayIndexKey: a slice is its place
          key={index}
          text={categories?.[index] ?? ''}
          description={[categories?.[index], value, tooltip?.[index]].join(' ')}
          angle={index * turn}
          width={Math.min(side, turn * (RADIUS * scale + LABEL_GAP + LABEL_HEIGHT / 2))}
          scale={scale}
          onShow={() => showSlice(index)}
        />
      ))}
      {tip ? (
        <ChartTip tip={tip} chartWidth={side} text={tooltip?.[tip.index]}>
          <Typography>{slices[tip.index]?.value ?? '-'}</Typography>
        </ChartTip>
      ) : null}
    </PlatformView>
  );
}

function Drawing({ slices, turn }: { slices: Slice[]; turn: number }) {
  const sector = (index: number, size: number) =>
    arc()({
      innerRadius: INNER_RADIUS,
      outerRadius: INNER_RADIUS + (RADIUS - INNER_RADIUS) * size,
      startAngle: (index - 0.5) * turn,
      endAngle: (index + 0.5) * turn,
    }) ?? undefined;
  const gridLook = { fill: 'none', stroke: 'white', strokeOpacity: 0.3 };
  return (
    <Svg width="100%" height="100%" viewBox={`0 0 ${SIDE} ${SIDE}`}>
      <G transform={`translate(${CENTRE}, ${CENTRE})`}>
        {[0.25, 0.5, 0.75, 1].map((share) => (
          <Circle key={share} {...gridLook} r={RADIUS * share} strokeWidth={0.5} />
        ))}
        {slices.map(({ size }, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a slice is its place
          <G key={index}>
            <Path d={sector(index, 1)} {...gridLook} strokeWidth={0.5} />
            <Path d={sector(index, size)} fill={sliceColor(theme.palette, size)} stroke="black" />
          </G>
        ))}
      </G>
    </Svg>
  );
}

interface SliceLabelProps {
  text: string;
  /** What a screen reader says of the slice. */
  description: string;
  /** Of the slice's middle, clockwise from the top. */
  angle: number;
  /** Of the slice at the label's height, in px. */
  width: number;
  scale: number;
  onShow: () => void;
}

/** Runs along the edge of its slice, never upside down. In a small chart it keeps a size that can be read. */
function SliceLabel({ text, description, angle, width, scale, onShow }: SliceLabelProps) {
  const isBelow = Math.cos(angle) < 0;
  const distance = RADIUS * scale + LABEL_GAP + LABEL_HEIGHT / 2;
  const place = {
    width,
    left: CENTRE * scale + distance * Math.sin(angle) - width / 2,
    top: CENTRE * scale - distance * Math.cos(angle) - LABEL_HEIGHT / 2,
    justifyContent: isBelow ? 'flex-start' : 'flex-end',
    transform: [{ rotate: `${isBelow ? angle + Math.PI : angle}rad` }],
  } as const;
  return (
    <Pressable
      role="button"
      aria-label={description}
      onPressIn={onShow}
      onPress={onShow}
      style={[styles.label, place]}
    >
      <Typography
        color="white"
        weight={600}
        align="center"
        maxLines={2}
        fontSize={Math.max(SMALLEST_TEXT, LABEL_SIZE * scale)}
      >
        {text}
      </Typography>
    </Pressable>
  );
}

/** In px, as all that follows. Two lines have room. */
const LABEL_HEIGHT = 24;
const LABEL_GAP = 2;
const LABEL_SIZE = 11;
const SMALLEST_TEXT = 9.5;

const styles = StyleSheet.create({
  square: { width: '100%', maxWidth: 360, aspectRatio: 1, alignSelf: 'center' },
  label: { position: 'absolute', height: LABEL_HEIGHT },
});
