import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';
import { Image, type PictureSource } from '@/components/MD';

/** All in ms. */
const REST = 8000;
const FADE = 1000;
/** Lets the new picture settle before the next one is laid over it. */
const PAUSE = 1000;

/** Shows the pictures in turn, each fading into the next. */
export function FadingPictures({ pictures }: { pictures: readonly PictureSource[] }) {
  const [{ turn, isFading }, setShown] = useState({ turn: 0, isFading: false });
  const isStill = pictures.length < 2;

  useEffect(() => {
    if (isStill) return;
    const timer = isFading
      ? setTimeout(() => setShown({ turn: turn + 1, isFading: false }), FADE + PAUSE)
      : setTimeout(() => setShown({ turn, isFading: true }), REST);
    return () => clearTimeout(timer);
  }, [turn, isFading, isStill]);

  const layers = isStill ? [turn] : [turn, turn + 1];
  // The layer that has faded in keeps its key, so it stays as it is when it becomes the lower one.
  return layers.map((layer) => (
    <Animated.View
      key={layer}
      style={[
        StyleSheet.absoluteFill,
        { opacity: (layer === turn) !== isFading ? 1 : 0 },
        { transitionProperty: 'opacity', transitionDuration: FADE },
      ]}
    >
      <Image src={pictures[layer % pictures.length]} width="100%" height="100%" />
    </Animated.View>
  ));
}
