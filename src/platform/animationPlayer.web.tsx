import lottie from 'lottie-web/build/player/lottie_light';
import { useEffect, useRef } from 'react';
import type { AnimationPlayerProps } from './animationPlayer';

/** The phones' player would load its browser form from the internet. */
export function AnimationPlayer({ animation, size, autoPlay = false, loop = false }: AnimationPlayerProps) {
  const box = useRef<HTMLDivElement>(null);
  useEffect(() => {
    if (!box.current) return;
    const player = lottie.loadAnimation({
      container: box.current,
      animationData: animation,
      renderer: 'svg',
      autoplay: autoPlay,
      loop,
    });
    return () => player.destroy();
  }, [animation, autoPlay, loop]);
  return <div ref={box} style={{ width: size, height: size }} />;
}
