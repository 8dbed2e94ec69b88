import lottie from 'lottie-web/build/player/lottie_light';
import { useEffect, useRef } from 'react';
import type { AnimationPlayerProps } from './animationPlayer';
import { useAnimation } from './useAnimation';

/** The phones' player would load its browser form from the internet. */
export function AnimationPlayer({ animation, size, autoPlay = false, loop = false }: AnimationPlayerProps) {
  const box = useRef<HTMLDivElement>(null);
  const document = useAnimation(animation);
  useEffect(() => {
    if (!box.current || !document) return;
    const player = lottie.loadAnimation({
      container: box.current,
      animationData: document,
      renderer: 'svg',
      autoplay: autoPlay,
      loop,
    });
    return () => player.destroy();
  }, [document, autoPlay, loop]);
  return <div ref={box} style={{ width: size, height: size }} />;
}
