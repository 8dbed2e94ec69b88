/*
 * Draws the coloured dollar picture that cells with a price set beside their figure.
 */
import { assets } from '@/assets';
import { Icon } from '@/components/MD';

export function Dollar() {
  return <Icon src={assets.icons.colored.dollar} fontSize={12} resizeMode="contain" />;
}
