import { scaleLinear } from 'd3-scale';
import { line } from 'd3-shape';
import { View as PlatformView } from 'react-native';
import Svg, { Circle, G, Path, Text } from 'react-native-svg';
import { alpha } from '../colors/shades';
import { type ColorName, mainColor } from '../theme/palette';
import { theme } from '../theme/theme';
import type { Series } from './bars';
import { ChartTarget } from './ChartTarget';
import { ChartTip } from './ChartTip';
import { useTip } from './useTip';

export interface LinearChartProps {
  /** The first series is drawn; its position 0 holds the value before match day 1. */
  data?: readonly Series[];
  color?: ColorName;
  /** By position, also where there is no value. */
  tooltip?: readonly (string | null | undefined)[];
}

const WIDTH = 900;
const HEIGHT = 200;
const PLOT = { top: 24, bottom: 165, left: 40, right: 880 };

const labelLook = { fontSize: theme.typography.size.xs, fontFamily: 'sans-serif', fill: 'white' };

/** A value over the season, with gaps where it is unknown. */
export function LinearChart({ data = [], color = 'success', tooltip }: LinearChartProps) {
  const { tip, showTip } = useTip();
  const series = data[0] ?? [];
  const points = series.flatMap((value, position) => (value == null ? [] : [{ position, value }]));
  const values = points.map(({ value }) => value);
  const [lowest, highest] = values.length > 0 ? [Math.min(...values), Math.max(...values)] : [0, 10];

  const toX = scaleLinear([0, Math.max(1, series.length - 1)], [PLOT.left, PLOT.right]);
  const toY = scaleLinear([lowest, highest + 1], [PLOT.bottom, PLOT.top]);
  const drawLine = line<(typeof points)[number]>(
    ({ position }) => toX(position),
    ({ value }) => toY(value),
  );
  const ink = mainColor(theme.palette, color);
  const step = toX(1) - toX(0);

  return (
    <PlatformView style={{ width: WIDTH, height: HEIGHT }}>
      <Svg width={WIDTH} height={HEIGHT}>
        {toY.ticks(5).map((tick) => (
          <Text key={tick} {...labelLook} x={PLOT.left - 14} y={toY(tick) + 3} textAnchor="end">
            {tick}
          </Text>
        ))}
        {series.slice(1).map((_, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a tick is its position
          <Text key={index} {...labelLook} x={toX(index + 1)} y={HEIGHT - 8} textAnchor="middle">
            {index + 1}
          </Text>
        ))}
        <Path
          d={drawLine(points) ?? undefined}
          stroke={alpha(ink, 0.7)}
          strokeOpacity={0.8}
          strokeWidth={4}
          strokeLinejoin="round"
          fill="none"
        />
        {points.map(({ position, value }) => (
          <G key={position}>
            <Circle cx={toX(position)} cy={toY(value)} r={5} fill={ink} />
            <Text {...labelLook} x={toX(position)} y={toY(value) - 10} textAnchor="middle">
              {value}
            </Text>
          </G>
        ))}
      </Svg>
      {points.map(({ position, value }) => (
        <ChartTarget
          key={position}
          label={[value, tooltip?.[position]].join(' ')}
          onShow={() => showTip({ index: position, x: toX(position), y: toY(value) })}
          place={{ left: toX(position) - step / 2, width: step, top: 0, height: HEIGHT }}
        />
      ))}
      {tip && tooltip?.[tip.index] ? (
        <ChartTip tip={tip} chartWidth={WIDTH} text={tooltip[tip.index]} />
      ) : null}
    </PlatformView>
  );
}
