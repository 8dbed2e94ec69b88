import { assets } from '@/assets';
import { Image } from '../Image/Image';
import type { PictureSource } from '../Image/pictureSource';
import type { ColorName } from '../theme/palette';
import { View } from '../View/View';

export interface PlayerImageProps {
  src?: PictureSource;
  /** Of the frame, in px. */
  size?: number;
  backgroundColor?: ColorName;
  /** In units of 4 px. */
  borderRadius?: number;
  /** How far the frame stands above its place, in px. */
  bottom?: number;
}

/** How much taller than its frame the picture is drawn, so that the head rises above it. */
const PICTURE_HEIGHT = 1.4;

export function PlayerImage({
  src,
  size = 100,
  backgroundColor = '#fff',
  borderRadius = 100,
  bottom,
}: PlayerImageProps) {
  const height = size * PICTURE_HEIGHT;
  const corner = backgroundColor ? borderRadius : 0;
  return (
    <View
      borderRadius={borderRadius}
      backgroundColor={src ? backgroundColor : undefined}
      style={{ width: size, height: size, bottom }}
    >
      {src ? (
        <View
          overflowHidden
          style={{
            position: 'absolute',
            bottom: 0,
            left: 0,
            width: '100%',
            height,
            borderBottomLeftRadius: corner,
            borderBottomRightRadius: corner,
          }}
        >
          <Image src={src} placeholder={assets.general.empty_player} width="100%" height={height} />
        </View>
      ) : null}
    </View>
  );
}
