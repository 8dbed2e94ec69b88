/*
 * Draws a button with a bin or a cross that asks for a player's removal. The cell removes nothing
 * itself and doesn't ask back: a press goes straight to `onClick`.
 */
import { Pressable, StyleSheet } from 'react-native';
import { Icon } from '@/components/MD';
import { translation } from '@/i18n';
import { CELL_HEIGHT } from './Cell';

interface SpecializedRemoveCellProps {
  /** A cross in place of a bin. */
  deleteXIcon: boolean;
  /**
   * Goes into the label for screen readers, since the icon alone would sound the same in every
   * row.
   */
  player: string;
  width: number;
  onClick: () => void;
  testID: string;
}

export function SpecializedRemoveCell({
  deleteXIcon,
  player,
  width,
  onClick,
  testID,
}: SpecializedRemoveCellProps) {
  return (
    <Pressable
      role="button"
      aria-label={`${translation.t('remove_player_label')} ${player}`}
      testID={testID}
      onPress={onClick}
      style={[styles.cell, { width }]}
    >
      {deleteXIcon ? <Icon name="close" fontSize={20} /> : <Icon name="delete" fontSize="small" />}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  cell: { height: CELL_HEIGHT, alignItems: 'center', justifyContent: 'center' },
});
