/*
 * Draws the band twice, first in the given colour and then under a black gradient, and sets a
 * white emblem on it. The shade is 0.3 at the top and gone at 95% of the height; without a colour
 * it is all that fills the band.
 */
import { useId } from 'react';
import Svg, { Defs, LinearGradient, Path, Stop, type SvgProps } from 'react-native-svg';

const band = 'M5 0H222V37Q222 43 216 45L122 77Q113 80 105 77L11 45Q5 43 5 37Z';
const emblem = 'M116 59L108 68.5H112.5L111 75L119 65H114.5Z';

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
