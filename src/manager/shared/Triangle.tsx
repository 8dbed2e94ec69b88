import Svg, { Path, type SvgProps } from 'react-native-svg';

const tail = 'M5.26 0.7H34.33A5 5 0 0 1 39.33 5.7V22.38A5 5 0 0 1 31.84 26.72L2.77 10.04A5 5 0 0 1 5.26 0.7Z';

/** The tail of a speech bubble that points left. */
export function Triangle({ fill = 'white', width, height, stroke, ...drawing }: SvgProps) {
  return (
    <Svg viewBox="0 0 40 28" width={40} height={28} {...drawing}>
      <Path d={tail} fill={fill} />
    </Svg>
  );
}
