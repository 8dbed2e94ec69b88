import { memo } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { compare } from '@/components/MD';
import { translation } from '@/i18n';
import { EmptyCard, type EmptyCardProps } from './EmptyCard';
import { FilledCard, type FilledCardProps } from './FilledCard';

export interface SinglePlayerProps extends Omit<FilledCardProps, 'player'>, EmptyCardProps {
  /** Without one the card invites to choose somebody. */
  player?: FilledCardProps['player'] | null;
  /** Without it the card cannot be pressed. */
  onClick?: () => void;
  opacity?: number;
  /** In px, like all sizes of the card. */
  minWidth?: number;
  minHeight?: number;
  testID?: string;
}

/** The manager game's card of a player, of a structure, or of a place that is still free. */
export const SinglePlayer = memo(function SinglePlayer({
  player,
  onClick,
  opacity,
  minWidth = 95,
  minHeight = 95,
  testID,
  ...card
}: SinglePlayerProps) {
  const emptyLabel = [card.label ?? translation.t('select_players_label'), card.role]
    .filter(Boolean)
    .join(' ');
  return (
    <Pressable
      disabled={!onClick}
      onPress={onClick}
      testID={testID}
      {...(onClick && { role: 'button' })}
      aria-label={player ? undefined : emptyLabel}
      style={[styles.card, { minWidth, minHeight, opacity }]}
    >
      {player ? <FilledCard player={player} {...card} /> : <EmptyCard {...card} />}
    </Pressable>
  );
}, compare);

const styles = StyleSheet.create({
  card: { alignItems: 'center', justifyContent: 'center' },
});
