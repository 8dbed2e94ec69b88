import { StyleSheet } from 'react-native';
import { Image, type ImageProps, PlatformView } from '@/components/MD';

interface BackPictureProps extends Pick<ImageProps, 'src' | 'resizeMode'> {
  /** In px, where its box lets something stand out and cannot cut off the corners. */
  borderRadius?: number;
}

/** A picture behind everything else in its box. */
export function BackPicture({ src, resizeMode, borderRadius }: BackPictureProps) {
  return (
    <PlatformView
      style={[StyleSheet.absoluteFill, borderRadius !== undefined && { borderRadius, overflow: 'hidden' }]}
      pointerEvents="none"
    >
      <Image src={src} width="100%" height="100%" resizeMode={resizeMode} />
    </PlatformView>
  );
}
