import { scaleLinear } from 'd3-scale';
import { View as PlatformView } from 'react-native';
import Svg, { G, Line, Rect, Text } from 'react-native-svg';
import { theme } from '../theme/theme';
import { type BarColorScheme, barColor, barsOf, type Series } from './bars';
import { ChartTarget } from './ChartTarget';
import { ChartTip } from './ChartTip';
import { useTip } from './useTip';

export interface BarChartProps {
  data?: readonly Series[];
  min?: number;
  max?: number;
  colorScheme?: BarColorScheme | (string & Record<never, never>);
  /** Where the dashed line stands. */
  medium?: number;
  tooltip?: readonly (string | null | undefined)[];
}

const WIDTH = 750;
const HEIGHT = 180;
/** The plot's edges, in px: room for the figures over the bars, the days below and the scale at the left. */
const PLOT = { top: 20, bottom: 150, left: 30, right: 710 };
const BAR_WIDTH = 12;

const labelLook = {
  fontSize: theme.typography.size.xxs,
  fontFamily: 'sans-serif',
  fill: theme.palette.text.light.secondary,
};

/** One bar for each match day. */
export function BarChartComponent({ data = [], min, max, colorScheme, medium, tooltip }: BarChartProps) {
  const { tip, showTip } = useTip();
  const bars = barsOf(data, min, max);
  const heights = bars.map(({ height }) => height);
  const lowest = Math.min(...heights);
  const highest = Math.max(...heights);

  const toX = scaleLinear([0, Math.max(1, bars.length - 1)], [PLOT.left, PLOT.right]);
  const step = toX(1) - toX(0);
  const bottom = Math.min(0, min ?? 0, lowest);
  const top = bars.length > 0 ? Math.max(max ?? 0, highest) : 10;
  const toY = scaleLinear([bottom, top], [PLOT.bottom, PLOT.top]);
  const ticks = toY.ticks(6).filter((tick) => bars.length === 0 || (tick >= lowest && tick <= highest));

  return (
    <PlatformView style={{ width: WIDTH, height: HEIGHT }}>
      <Svg width={WIDTH} height={HEIGHT}>
        {ticks.map((tick) => (
          <Text key={tick} {...labelLook} x={PLOT.left - 14} y={toY(tick) + 3} textAnchor="end">
            {tick}
          </Text>
        ))}
        {bars.map(({ height, label }, day) => {
          const x = toX(day);
          const end = toY(height);
          const base = toY(0);
          const isUp = height >= 0;
          return (
            // biome-ignore lint/suspicious/noArrayIndexKey: a bar is its match day
            <G key={day}>
              <Line
                x1={x - step / 2}
                x2={x - step / 2}
                y1={toY(Math.min(0, min ?? 0))}
                y2={PLOT.top}
                stroke="white"
                strokeOpacity={0.1}
              />
              <Rect
                x={x - BAR_WIDTH / 2}
                y={Math.min(base, end)}
                width={BAR_WIDTH}
                height={Math.abs(end - base)}
                rx={6}
                fill={barColor(theme.palette, colorScheme, height) ?? 'none'}
              />
              <Text {...labelLook} x={x} y={isUp ? end - 4 : end + 10} textAnchor="middle">
                {label}
              </Text>
              <Text {...labelLook} x={x} y={HEIGHT - 6} textAnchor="middle">
                {day + 1}
              </Text>
            </G>
          );
        })}
        {medium === undefined ? null : (
          <Line
            x1={toX(0)}
            x2={toX(bars.length)}
            y1={toY(medium)}
            y2={toY(medium)}
            stroke="red"
            strokeDasharray="6 6"
          />
        )}
      </Svg>
      {bars.map(({ height, label }, day) =>
        height === 0 ? null : (
          <ChartTarget
            // biome-ignore lint/suspicious/noArrayIndexKey: a bar is its match day
            key={day}
            label={[`${day + 1}:`, label || 0, tooltip?.[day]].join(' ')}
            onShow={() => showTip({ index: day, x: toX(day), y: toY(height) })}
            place={{ left: toX(day) - step / 2, width: step, top: 0, height: HEIGHT }}
          />
        ),
      )}
      {tip && tooltip?.[tip.index] ? (
        <ChartTip tip={tip} chartWidth={WIDTH} text={tooltip[tip.index]} />
      ) : null}
    </PlatformView>
  );
}
