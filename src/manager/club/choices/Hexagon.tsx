/*
 * Draws one fixed hexagon as an SVG path, which the view box scales to the width and height asked
 * for.
 */
import Svg, { Path, type SvgProps } from 'react-native-svg';

interface HexagonProps extends SvgProps {
  strokeColor?: string;
}

const outline =
  'M12.97 2.54L19.97 6.43Q21 7 21 8.18V15.82Q21 17 19.97 17.57L12.97 21.46Q12 22 11.03 21.46L4.03 17.57Q3 17 3 15.82V8.18Q3 7 4.03 6.43L11.03 2.54Q12 2 12.97 2.54Z';

/** With round corners; it stands on one of them. */
export function Hexagon({
  width = 800,
  height = 800,
  fill = 'none',
  strokeColor = '#000000',
  strokeWidth = 2,
  ...drawing
}: HexagonProps) {
  // The stroke's width counts in units of the view box and so grows with the drawing: one unit is
  // about 2.6 px in a square of 56 px (56 / 21.5).
  return (
    <Svg viewBox="1.5 2.5 21.5 19" {...drawing} width={width} height={height}>
      <Path d={outline} fill={fill} stroke={strokeColor} strokeWidth={strokeWidth} />
    </Svg>
  );
}
