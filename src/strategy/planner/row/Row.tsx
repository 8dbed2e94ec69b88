/*
 * Lays out the strip behind a player's cells: the flash of an edit, the tier's stripe, the name
 * label once an offset is passed, and then the cells. A purchased player's whole strip is dimmed.
 */
import type { ReactNode } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';
import { PlatformView, rgba } from '@/components/MD';
import { CELL_HEIGHT } from '@/players/table/cells/Cell';
import { PlayerNameLabel } from '@/players/table/PlayerNameLabel';
import { tierFill } from '../cells/tierFills';
import type { StrategyTableRow } from '../table/StrategyTableRow';
import { Flash } from './Flash';
import { CELL_GAP, STRIPE_WIDTH } from './rowWidth';

/**
 * The 16 px are the strip's padding of 8 above and below the cells; change both together.
 */
const ROW_HEIGHT = CELL_HEIGHT + 16;

interface RowProps {
  row: StrategyTableRow;
  xOffset?: SharedValue<number>;
  onPress: () => void;
  children: ReactNode;
}

/** The strip on which a player's cells stand. */
export function Row({ row, xOffset, onPress, children }: RowProps) {
  // `player_id` is also the key of `Flash`. The list reuses rows for other players, and without
  // the key the count of flashes would pass from one player to the next.
  const { player_id, name, fascia_main, purchased } = row;
  return (
    <Pressable
      testID={`player-${player_id}`}
      accessible={false}
      tabIndex={-1}
      onPress={onPress}
      style={[styles.strip, purchased ? styles.purchased : undefined]}
    >
      <Flash key={player_id} player_id={player_id} />
      <PlatformView style={[styles.stripe, tierFill(fascia_main)]} />
      {xOffset ? <PlayerNameLabel name={name} stripe={tierFill(fascia_main)} xOffset={xOffset} /> : null}
      {children}
    </Pressable>
  );
}

/**
 * The stripe is positioned absolutely and takes no room, so the left padding of `STRIPE_WIDTH`
 * keeps the cells off it.
 */
const styles = StyleSheet.create({
  strip: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    gap: CELL_GAP,
    height: ROW_HEIGHT,
    paddingVertical: 8,
    paddingRight: CELL_GAP,
    paddingLeft: STRIPE_WIDTH,
    backgroundColor: rgba('black', 0.3),
  },
  purchased: { opacity: 0.3 },
  stripe: { position: 'absolute', left: 0, top: 0, width: STRIPE_WIDTH, height: ROW_HEIGHT },
});
