/*
 * Draws an animation into a box of its own, with a player that is loaded only once there is a
 * document to play. The effect runs again when the document or either option changes, and its
 * cleanup ends what the run before it began.
 */
import { useEffect, useRef } from 'react';
import type { AnimationPlayerProps } from './animationPlayer';
import { crashReporter } from './crashReporter';
import { useAnimation } from './useAnimation';

/** The phones' player would load its browser form from the internet. */
export function AnimationPlayer({ animation, size, autoPlay = false, loop = false }: AnimationPlayerProps) {
  const box = useRef<HTMLDivElement>(null);
  const document = useAnimation(animation);
  useEffect(() => {
    const container = box.current;
    if (!container || !document) return;
    let stop = () => {};
    // The cleanup may come while the player is still loading and `stop` does nothing yet: this
    // flag then keeps it from starting in a box that was given up.
    let isWanted = true;
    // Too large for the app's first script, where nothing moves at once.
    import('lottie-web/build/player/lottie_light').then(
      ({ default: lottie }) => {
        if (!isWanted) return;
        const options = {
          container,
          animationData: document,
          renderer: 'svg',
          autoplay: autoPlay,
          loop,
        } as const;
        const player = lottie.loadAnimation(options);
        stop = () => player.destroy();
      },
      (error) => crashReporter.report('The player of animations could not be had', error),
    );
    return () => {
      isWanted = false;
      stop();
    };
  }, [document, autoPlay, loop]);
  return <div ref={box} style={{ width: size, height: size }} />;
}
