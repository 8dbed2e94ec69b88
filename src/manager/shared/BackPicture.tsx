import { StyleSheet } from 'react-native';
import { Image, type ImageProps, PlatformView } from '@/components/MD';

/** A picture behind everything else in its box. */
export function BackPicture({ src, resizeMode }: Pick<ImageProps, 'src' | 'resizeMode'>) {
  return (
    <PlatformView style={StyleSheet.absoluteFill} pointerEvents="none">
      <Image src={src} width="100%" height="100%" resizeMode={resizeMode} />
    </PlatformView>
  );
}
