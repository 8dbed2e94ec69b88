import { memo, type Ref, useImperativeHandle } from 'react';
import { StyleSheet, useWindowDimensions } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import { type SharedValue, useSharedValue, withSpring } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { compare, PlatformView } from '@/components/MD';
import { PlayerCard } from '../../shared/PlayerCard';
import type { DealtCard } from './dealCards';
import { snapPoint } from './snapPoint';

/** Throw the card off the screen. */
export interface SwipeCommands {
  swipeLeft(): void;
  swipeRight(): void;
}

interface SwipeableCardProps extends Pick<Parameters<typeof PlayerCard>[0], 'playerMap' | 'price'> {
  ref?: Ref<SwipeCommands>;
  card: DealtCard;
  /** Called when the card has left the screen. */
  onSwipe: (card: DealtCard) => void;
  onTop: boolean;
  /** Right beneath the top card. */
  onSecond: boolean;
  /** Of the face of the card beneath: it shows as far as this one is moved aside. */
  opacity: SharedValue<number>;
}

/** In px per second: of a card that no finger throws. */
const PUSH = 25;
/** A thrown card is out of sight long before its spring comes to rest. */
const thrown = { overshootClamping: true, energyThreshold: 0.01 };

/** A player's card that can be dragged and thrown aside. */
export const SwipeableCard = memo(function SwipeableCard({
  ref,
  card,
  onSwipe,
  onTop,
  onSecond,
  opacity,
  ...look
}: SwipeableCardProps) {
  const { width } = useWindowDimensions();
  const x = useSharedValue(0);
  const y = useSharedValue(0);
  const startX = useSharedValue(0);
  const startY = useSharedValue(0);

  function leave() {
    onSwipe(card);
  }
  function fling(end: number, velocity: number) {
    'worklet';
    x.set(
      withSpring(end, { ...thrown, velocity }, (hasFinished) => {
        if (hasFinished) scheduleOnRN(leave);
      }),
    );
  }
  useImperativeHandle(ref, () => ({
    swipeLeft: () => fling(-width, -PUSH),
    swipeRight: () => fling(width, PUSH),
  }));

  const drag = Gesture.Pan()
    .enabled(onTop)
    .onStart(() => {
      startX.set(x.get());
      startY.set(y.get());
    })
    .onUpdate(({ translationX, translationY }) => {
      x.set(startX.get() + translationX);
      y.set(startY.get() + translationY);
      opacity.set(Math.min(1, Math.abs(x.get()) / (width / 2)));
    })
    .onEnd(({ velocityX, velocityY }) => {
      const end = snapPoint(x.get(), velocityX, [-width, 0, width]);
      y.set(withSpring(0, { velocity: velocityY }));
      opacity.set(withSpring(end === 0 ? 0 : 1));
      if (end === 0) x.set(withSpring(0, { velocity: velocityX }));
      else fling(end, velocityX);
    });

  return (
    <GestureDetector gesture={drag}>
      <PlatformView
        style={StyleSheet.absoluteFill}
        collapsable={false}
        aria-hidden={!onTop}
        testID={onTop ? 'top-card' : undefined}
      >
        {/* Browsers would drag the picture instead of the card. */}
        <PlatformView style={StyleSheet.absoluteFill} pointerEvents="none">
          <PlayerCard
            {...look}
            absolute
            item={card.item}
            index={card.index}
            translateX={x}
            translateY={y}
            onTop={onTop}
            onSecond={onSecond}
            opacity={opacity}
          />
        </PlatformView>
      </PlatformView>
    </GestureDetector>
  );
}, compare);
