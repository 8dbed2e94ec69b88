import { useId } from 'react';
import Svg, { Defs, Path, type SvgProps } from 'react-native-svg';
import { Gold } from './Gold';

const ribbon = 'M2 2H70L67 21L70 40H2L5 21Z';

interface CardPriceBannerProps extends SvgProps {
  color?: string;
}

/** The ribbon behind a price, as wide and high as it is asked to be. */
export function CardPriceBanner({ color, ...svg }: CardPriceBannerProps) {
  const gold = `${useId()}gold`;
  return (
    <Svg viewBox="0 0 72 42" preserveAspectRatio="none" {...svg}>
      <Defs>
        <Gold id={gold} shine="#D4C296" />
      </Defs>
      <Path d={ribbon} fill={color ?? 'none'} />
      <Path d={ribbon} fill="#000000" fillOpacity={0.3} stroke={`url(#${gold})`} strokeWidth={3} />
    </Svg>
  );
}
