import { memo } from 'react';
import { compare } from '../compare';
import { View } from '../View/View';
import { BarChartComponent, type BarChartProps } from './BarChartComponent';
import { LinearChart, type LinearChartProps } from './LinearChart';
import { PolarArea2, type PolarChartProps } from './PolarArea2';

interface FrameProps {
  /** The chart's least width, in px. */
  width?: number;
  /** The chart's greatest height, in px. */
  height?: number;
  /** Of the whole frame, in px. */
  minWidth?: number;
}

export type ChartProps = FrameProps &
  (
    | ({ type?: 'bar' } & BarChartProps)
    | ({ type: 'line' } & LinearChartProps)
    | ({ type: 'polar' } & PolarChartProps)
  );

/** Bars and lines span a season and are wider than a phone: put them into a box that scrolls sideways. */
export const Chart = memo(function Chart(props: ChartProps) {
  return (
    <View fullWidth minWidth={props.minWidth}>
      <View position="relative" minWidth={props.width} maxHeight={props.height}>
        <Drawing {...props} />
      </View>
    </View>
  );
}, compare);

function Drawing(props: ChartProps) {
  switch (props.type) {
    case undefined:
    case 'bar':
      return <BarChartComponent {...props} />;
    case 'line':
      return <LinearChart {...props} />;
    case 'polar':
      return <PolarArea2 {...props} />;
    default:
      return null;
  }
}
