/*
 * Draws a clip's picture as a circle, half its size being the radius, with the scale icon as
 * placeholder and wherever the clip or its image address is absent or empty.
 */
import { assets } from '@/assets';
import { Image } from '@/components/MD';
import type { SoundBoardAudio } from '@/store/records/auctions';

interface ClipPictureProps {
  /** Absent for one that has left the catalogue. */
  clip: SoundBoardAudio | undefined;
  /** In px. */
  size: number;
}

export function ClipPicture({ clip, size }: ClipPictureProps) {
  const { scale } = assets.icons.colored;
  return (
    <Image
      src={clip?.image_url || scale}
      placeholder={scale}
      width={size}
      height={size}
      style={{ borderRadius: size / 2 }}
    />
  );
}
