/*
 * Strokes a shield's outline in gold and leaves its inside open.
 */
import { useId } from 'react';
import Svg, { Defs, Path, type SvgProps } from 'react-native-svg';
import { Gold } from './Gold';

/**
 * The stroke lies half on each side of this path, about 5.99 wide, so a left edge at 6 just stays
 * within the drawing.
 */
const shield =
  'M6 28Q6 16 18 15Q118 -1 218 15Q230 16 230 28V278Q230 284 224 286L127 319Q118 322 109 319L12 286Q6 284 6 278Z';

/** The gold rim of a player's card. */
export function CardOutlineFrame({ width = 236, height = 328, ...svg }: SvgProps) {
  const gold = `${useId()}gold`;
  return (
    <Svg viewBox="0 0 236 328" width={width} height={height} {...svg}>
      <Defs>
        <Gold id={gold} />
      </Defs>
      <Path d={shield} fill="none" stroke={`url(#${gold})`} strokeWidth={11.976} strokeLinejoin="round" />
    </Svg>
  );
}
