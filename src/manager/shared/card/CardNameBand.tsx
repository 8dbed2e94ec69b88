import { useId } from 'react';
import Svg, { Defs, LinearGradient, Path, Stop, type SvgProps } from 'react-native-svg';

const band = 'M0 0H227V40Q227 46 221 48L123 81Q113 85 104 81L6 48Q0 46 0 40Z';
const emblem = 'M116 62L108 71.5H112.5L111 78L119 68H114.5Z';

interface CardNameBandProps extends SvgProps {
  color?: string;
}

/** The foot of a player's card. */
export function CardNameBand({ color, width = 227, height = 84, ...svg }: CardNameBandProps) {
  const shade = `${useId()}shade`;
  return (
    <Svg viewBox="0 0 227 84" width={width} height={height} {...svg}>
      <Defs>
        <LinearGradient id={shade} x1={0} y1={0} x2={0} y2={1}>
          <Stop offset={0} stopColor="#000000" stopOpacity={1} />
          <Stop offset={0.95} stopColor="#000000" stopOpacity={0} />
        </LinearGradient>
      </Defs>
      <Path d={band} fill={color ?? 'none'} />
      <Path d={band} fill={`url(#${shade})`} fillOpacity={0.3} />
      <Path d={emblem} fill="#FFFFFF" />
    </Svg>
  );
}
