import { type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { Gesture, GestureDetector, GestureHandlerRootView } from 'react-native-gesture-handler';
import { useSharedValue } from 'react-native-reanimated';
import { PlatformView } from '@/components/MD';
import appConfig from '@/config';
import { playersOfSeason } from '@/players/loading/serieAPlayers';
import { useAppSelector } from '@/store/hooks';
import type { DealtCard } from './dealCards';
import { SwipeableCard, type SwipeCommands } from './SwipeableCard';
import { useFirst } from './useFirst';

interface CardStackProps {
  ref?: Ref<{ throwTop(): void }>;
  /** The bottom one first. */
  cards: readonly DealtCard[];
  onSwipe: (card: DealtCard) => void;
}

/** In ms: the next card comes on top when the one before is gone for good. */
const SETTLING_TIME = 100;
/** In px. */
const TAP_DISTANCE = 10;
/** What a player in a pack is worth. */
const PRICE = 25;

/** Players' cards one over the other, to be thrown aside; a tap throws the top one. */
export function CardStack({ ref, cards, onSwipe }: CardStackProps) {
  const season = useAppSelector((state) => playersOfSeason(state, appConfig.currentSeason));
  const players = useFirst(season?.length ? season : undefined) ?? [];
  const playerMap = Object.fromEntries(players.map((player) => [player.player_id, player]));
  const opacity = useSharedValue(0);
  const top = useRef<SwipeCommands>(null);
  const [topId, setTopId] = useState<string>();

  useEffect(() => {
    const timer = setTimeout(() => setTopId(cards.at(-1)?.id), SETTLING_TIME);
    return () => clearTimeout(timer);
  }, [cards]);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each new top card covers the face beneath it again.
  useEffect(() => opacity.set(0), [topId, opacity]);

  function throwTop() {
    if (!top.current) return;
    opacity.set(1);
    top.current.swipeRight();
  }
  useImperativeHandle(ref, () => ({ throwTop }));
  const tap = Gesture.Tap().runOnJS(true).maxDistance(TAP_DISTANCE).onStart(throwTop);

  const topPlace = cards.findIndex(({ id }) => id === topId);
  const secondPlace = (topPlace < 0 ? cards.length : topPlace) - 1;
  return (
    <GestureHandlerRootView style={styles.fill}>
      <GestureDetector gesture={tap}>
        <PlatformView style={styles.fill} testID="card-stack">
          {cards.map((card, place) => (
            <SwipeableCard
              key={card.id}
              ref={place === topPlace ? top : undefined}
              card={card}
              onSwipe={onSwipe}
              onTop={place === topPlace}
              onSecond={place === secondPlace}
              opacity={opacity}
              playerMap={playerMap}
              price={PRICE}
            />
          ))}
        </PlatformView>
      </GestureDetector>
    </GestureHandlerRootView>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1, alignSelf: 'stretch' } });
