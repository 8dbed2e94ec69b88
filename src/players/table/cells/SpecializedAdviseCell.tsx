/*
 * Draws a player's advice as a button with a picture, faint and grey while there is none. It keeps
 * no state: a press only calls `onClick`, and the picture changes when a new `advise` comes in.
 */
import { Pressable, StyleSheet } from 'react-native';
import { assets } from '@/assets';
import { Icon } from '@/components/MD';
import { translation } from '@/i18n';
import type { PlayerTableRow } from '../PlayerTableRow';
import { CELL_HEIGHT } from './Cell';

interface SpecializedAdviseCellProps {
  advise: PlayerTableRow['advise'];
  player: string;
  width: number;
  onClick: () => void;
}

/**
 * Takes the grey picture out, so that the rest can be looked up by the advice itself: 'bet' finds
 * `advices.bet`. Each advice therefore needs a picture of the same name.
 */
const { up_grey, ...advices } = assets.icons.color;

export function SpecializedAdviseCell({ advise, player, width, onClick }: SpecializedAdviseCellProps) {
  // The filter drops a missing advice from the label, so no stray space is left at its end.
  return (
    <Pressable
      role="button"
      aria-label={[translation.t('advice_page_title'), player, advise].filter(Boolean).join(' ')}
      onPress={onClick}
      style={[styles.cell, { width }]}
    >
      <Icon
        src={advise ? advices[advise] : up_grey}
        opacity={advise ? 1 : 0.25}
        fontSize={16}
        resizeMode="contain"
      />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  cell: { height: CELL_HEIGHT, alignItems: 'center', justifyContent: 'center' },
});
