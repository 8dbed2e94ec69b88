/*
 * Paints the body of a card as a shield with a vertical gradient, and lays faint beams over it.
 * The beams reach beyond the drawing, so they are clipped to the same shield.
 */
import { useId } from 'react';
import Svg, { ClipPath, Defs, G, LinearGradient, Path, Stop, type SvgProps } from 'react-native-svg';

/** It leaves the frame's inner half in sight. */
const shield =
  'M4 26Q4 15 15 14Q112 -1 210 14Q221 15 221 26V267Q221 273 215 275L121 307Q112 310 104 307L10 275Q4 273 4 267Z';
/** Beams that meet below the player's feet. */
const beams = 'M112 300L-30 60V-20H10ZM112 300L50 -20H92ZM112 300L133 -20H175ZM112 300L215 -20H255V60Z';

/** The body of a player's card. */
export function CardFillShape({ width = 225, height = 314, ...svg }: SvgProps) {
  // On the web, SVG ids count for the whole page, so with fixed ones a card could take up another
  // card's gradient or clip path. The prefix keeps them apart.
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
