/*
 * Animates the card of a found player from the foot of the window to its upper part and then flips
 * it. `phase` moves one way, from closed through rising to open, and gates both the input and the
 * accept button. The movement itself lives in shared values: `offset` places the column, `bounce`
 * is added on top of it, and `hint` fades the icon above. A tap and an upward push both end in
 * `open`, and the spring's end sets the last phase.
 */
import { type ComponentProps, useEffect, useState } from 'react';
import { Pressable, StyleSheet, useWindowDimensions } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, {
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withSequence,
  withSpring,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { assets } from '@/assets';
import { Button, Image, PlatformView, Transition } from '@/components/MD';
import { translation } from '@/i18n';
import { FlipCard } from '../../shared/FlipCard';
import { PlayerCard } from '../../shared/PlayerCard';

interface PlayerCardAnimatedProps extends Omit<ComponentProps<typeof PlayerCard>, 'item'> {
  item: { player_id: string };
  /** Of its button. */
  loading: boolean;
  onCheckedScouting: () => void;
}

/** In px. */
const cardSize = { width: 230, height: 315 };
/**
 * How much of the column shows above the window's lower edge while the card waits.
 */
const SEEN_AT_FIRST = 165;
const BOUNCE = 20;
const LONGEST_PUSH = 30;
/** In ms. */
const BOUNCE_TIME = 350;

/**
 * 'rising' lasts while the spring runs: input is already refused, but the card has not turned yet.
 */
type Phase = 'closed' | 'rising' | 'open';

/** The found player's card waits face down at the foot of the page; a tap or a push brings it up and turns it. */
export function PlayerCardAnimated({
  item,
  title,
  loading,
  onCheckedScouting,
  ...look
}: PlayerCardAnimatedProps) {
  const { height } = useWindowDimensions();
  const [phase, setPhase] = useState<Phase>('closed');
  // Measured downwards from the column's natural place. In a window 800 high it starts at 800 -
  // 165 = 635, and `open` brings it to (800 - 315) / 3, about 162.
  const offset = useSharedValue(height - SEEN_AT_FIRST);
  const bounce = useSharedValue(0);
  const hint = useSharedValue(0.3);

  useEffect(() => {
    const up = withTiming(-BOUNCE, { duration: BOUNCE_TIME });
    // The count of -1 repeats without end, so the card keeps bobbing until `open` sets another
    // animation on the same value.
    bounce.set(withRepeat(withSequence(up, withTiming(0, { duration: BOUNCE_TIME })), -1));
  }, [bounce]);

  function open() {
    // A tap and a push may both arrive, and the first one through moves the phase on.
    if (phase !== 'closed') return;
    setPhase('rising');
    bounce.set(withTiming(0, { duration: BOUNCE_TIME }));
    hint.set(withTiming(0, { duration: 200 }));
    offset.set(
      withSpring((height - cardSize.height) / 3, undefined, (hasFinished) => {
        // The callback runs on the UI thread, so the state change has to be scheduled back to the
        // React Native thread. An interrupted spring reports false and does not open the card.
        if (hasFinished) scheduleOnRN(setPhase, 'open');
      }),
    );
  }
  // A title wins over the player's name, so a failed search is read out as such.
  const found = title || look.playerMap?.[item.player_id]?.name;
  // Becomes active after 30 px of upward movement; a downward drag does not start it.
  const push = Gesture.Pan()
    .enabled(phase === 'closed')
    .activeOffsetY(-LONGEST_PUSH)
    .onStart(() => {
      scheduleOnRN(open);
    });

  const moved = useAnimatedStyle(() => ({ transform: [{ translateY: offset.get() + bounce.get() }] }));
  const faded = useAnimatedStyle(() => ({ opacity: hint.get() }));
  return (
    <Animated.View style={[styles.column, moved]}>
      <Animated.View style={[styles.hint, faded]} pointerEvents="none">
        <Image src={assets.icons.light.expand} width={130} height={130} resizeMode="contain" />
      </Animated.View>
      <GestureDetector gesture={push}>
        <Pressable
          onPress={open}
          disabled={phase !== 'closed'}
          role="button"
          aria-label={phase === 'open' ? found : translation.t('scouting_explanation_completed')}
          testID="found-card"
          style={cardSize}
        >
          <PlatformView style={cardSize} pointerEvents="none">
            <FlipCard
              autostart={phase === 'open'}
              front={<PlayerCard empty />}
              back={<PlayerCard {...look} item={item} title={title || undefined} onTop />}
            />
          </PlatformView>
        </Pressable>
      </GestureDetector>
      <Transition in={phase === 'open'} timeout={400}>
        <Button
          color="warning"
          gradient={false}
          textColor="black"
          height={48}
          size="large"
          sx={{ text: { textTransform: 'none' } }}
          loading={loading}
          onClick={onCheckedScouting}
          testID="accept-scouting"
        >
          {translation.t('scouting_accepted')}
        </Button>
      </Transition>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  column: { alignItems: 'center', gap: 16 },
  hint: { position: 'absolute', top: -150 },
});
