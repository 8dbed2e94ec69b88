import { assets } from '@/assets';
import { Image } from '../Image/Image';

/** The product's mark with its name, as wide as there is room. */
export function Logo({ height = 50 }: { height?: number }) {
  return (
    <Image src={assets.logo.light.brivolo_logo_with_text} width="100%" height={height} resizeMode="contain" />
  );
}
