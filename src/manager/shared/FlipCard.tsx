import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import Animated, {
  Easing,
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { PlatformView } from '@/components/MD';
import { Inert } from '@/platform/inert';

interface FlipCardProps {
  /** The face that is seen first. */
  front: ReactNode;
  back: ReactNode;
  /** Turns the card once, a second after this was first true. */
  autostart?: boolean;
  /** A tap turns the card. */
  clickable?: boolean;
}

/** In ms. */
const PAUSE = 1000;
const TURN_TIME = 500;

/** A card with two faces that fills its box. Only the face that is seen can be touched. */
export function FlipCard({ front, back, autostart = false, clickable = false }: FlipCardProps) {
  /** In degrees. */
  const angle = useSharedValue(0);
  const [isTurned, setIsTurned] = useState(false);

  function turn() {
    const end = angle.get() === 0 ? 180 : 0;
    setIsTurned(false);
    const timing = { duration: TURN_TIME, easing: Easing.inOut(Easing.ease) };
    angle.set(
      withTiming(end, timing, (hasFinished) => {
        if (hasFinished) scheduleOnRN(setIsTurned, end === 180);
      }),
    );
  }
  const turnByItself = useEffectEvent(turn);
  useEffect(() => {
    if (!autostart) return;
    const timer = setTimeout(() => turnByItself(), PAUSE);
    return () => clearTimeout(timer);
  }, [autostart]);

  const faces = (
    <>
      <Face angle={angle} start={0} isSeen={!isTurned}>
        {front}
      </Face>
      <Face angle={angle} start={180} isSeen={isTurned}>
        {back}
      </Face>
    </>
  );
  if (!clickable) return <PlatformView style={styles.card}>{faces}</PlatformView>;
  return (
    <Pressable onPress={turn} role="button" style={styles.card}>
      {faces}
    </Pressable>
  );
}

interface FaceProps {
  angle: SharedValue<number>;
  /** By how many degrees the face is turned away at first. */
  start: number;
  isSeen: boolean;
  children: ReactNode;
}

function Face({ angle, start, isSeen, children }: FaceProps) {
  const turned = useAnimatedStyle(() => ({
    transform: [{ perspective: 1000 }, { rotateY: `${angle.get() + start}deg` }],
  }));
  return (
    <Animated.View
      aria-hidden={!isSeen}
      // Phones hand touches to a face that is turned away, too.
      pointerEvents={isSeen ? 'auto' : 'none'}
      style={[styles.face, turned]}
    >
      <Inert when={!isSeen}>{children}</Inert>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  card: { flex: 1, alignSelf: 'stretch' },
  face: { ...StyleSheet.absoluteFill, backfaceVisibility: 'hidden' },
});
