import { assets } from '@/assets';
import type { ColorName, ImageProps } from '@/components/MD';
import { rgba } from '@/components/MD';

/** From top to bottom. */
export type GradientColors = readonly [string, string, ...string[]];

export interface LayerColors {
  backgroundImage?: ImageProps['src'];
  /** Flat; an empty value leaves the choice to the properties below. */
  backgroundColor?: ColorName | null;
  bgColor?: string;
  bgColor2?: string;
  /** The opacity of `bgColor` and `bgColor2`; false takes them as they are. */
  backgroundColorOverlay?: number | false;
  /** Wins over every other colour. */
  bgGradient?: GradientColors;
}

/** What lies over a page's picture and under its content. */
export function layerColors({
  backgroundImage,
  backgroundColor = '#15095F',
  bgColor,
  bgColor2 = bgColor,
  backgroundColorOverlay = 0.7,
  bgGradient,
}: LayerColors): GradientColors {
  if (bgGradient) return bgGradient;
  if (backgroundColor) return [backgroundColor, backgroundColor];
  if (backgroundImage && backgroundImage === assets.general.football_pitch) {
    return ['rgba(0,0,0,0.9)', 'rgba(0,0,0,0.7)'];
  }
  if (!bgColor || !bgColor2) return ['rgba(0,0,0,0)', 'rgba(0,0,0,0)'];
  if (backgroundColorOverlay === false) return [bgColor, bgColor2];
  return [rgba(bgColor, backgroundColorOverlay), rgba(bgColor2, backgroundColorOverlay)];
}
