/*
 * Draws a creator's picture as a white-ringed circle: the radius equals the side, so the clipping
 * view rounds it fully.
 */
import { assets } from '@/assets';
import { Image, View } from '@/components/MD';
import type { Expert } from '@/store/records/creators';

interface CreatorPortraitProps {
  creator: Pick<Expert, 'profile_image'>;
  /** In px. */
  size: number;
}

/** The product's logo stands for those who have no picture. */
export function CreatorPortrait({ creator, size }: CreatorPortraitProps) {
  // Also the placeholder; with `||` below, an empty address falls back to it as a missing one
  // does.
  const logo = assets.logo.light.brivolo_logo;
  return (
    <View
      overflowHidden
      border="2px solid white"
      backgroundColor="light"
      style={{ width: size, height: size, borderRadius: size }}
    >
      <Image src={creator.profile_image || logo} placeholder={logo} width="100%" height="100%" />
    </View>
  );
}
