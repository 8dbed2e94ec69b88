import { useId } from 'react';
import Svg, { ClipPath, Defs, G, LinearGradient, Path, Stop, type SvgProps } from 'react-native-svg';

const shield =
  'M0 22Q0 10 12 9Q112 -7 213 9Q225 10 225 22V270Q225 276 219 278L122 311Q112 315 103 311L6 278Q0 276 0 270Z';
/** Beams that meet below the player's feet. */
const beams = 'M112 300L-30 60V-20H10ZM112 300L50 -20H92ZM112 300L133 -20H175ZM112 300L215 -20H255V60Z';

/** The body of a player's card. */
export function CardFillShape({ width = 225, height = 314, ...svg }: SvgProps) {
  const id = useId();
  return (
    <Svg viewBox="0 0 225 314" width={width} height={height} {...svg}>
      <Defs>
        <LinearGradient id={`${id}ground`} x1={0} y1={0} x2={0} y2={1}>
          <Stop offset={0} stopColor="#4A37C9" />
          <Stop offset={0.6} stopColor="#251A86" />
          <Stop offset={1} stopColor="#0F0648" />
        </LinearGradient>
        <ClipPath id={`${id}shield`}>
          <Path d={shield} />
        </ClipPath>
      </Defs>
      <Path d={shield} fill={`url(#${id}ground)`} />
      <G clipPath={`url(#${id}shield)`}>
        <Path d={beams} fill="#A24BFF" fillOpacity={0.22} />
      </G>
    </Svg>
  );
}
