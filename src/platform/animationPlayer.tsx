/*
 * Draws an animation in a square of the given size. Until `useAnimation` has the document, an
 * empty view of the same size holds the place, so that nothing around it shifts later.
 */
import LottieView from 'lottie-react-native';
import { View } from 'react-native';
import type { Animation } from '@/assets';
import { useAnimation } from './useAnimation';

export interface AnimationPlayerProps {
  animation: Animation;
  /** Width and height in pixels. */
  size: number;
  autoPlay?: boolean;
  loop?: boolean;
}

export function AnimationPlayer({ animation, size, autoPlay = false, loop = false }: AnimationPlayerProps) {
  const document = useAnimation(animation);
  const square = { width: size, height: size };
  if (!document) return <View style={square} />;
  return <LottieView source={document} autoPlay={autoPlay} loop={loop} style={square} />;
}
