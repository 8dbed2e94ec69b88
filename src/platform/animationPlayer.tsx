import LottieView from 'lottie-react-native';
import type { AnimationDocument } from '@/assets';

export interface AnimationPlayerProps {
  animation: AnimationDocument;
  /** Width and height in pixels. */
  size: number;
  autoPlay?: boolean;
  loop?: boolean;
}

export function AnimationPlayer({ animation, size, autoPlay = false, loop = false }: AnimationPlayerProps) {
  return (
    <LottieView source={animation} autoPlay={autoPlay} loop={loop} style={{ width: size, height: size }} />
  );
}
