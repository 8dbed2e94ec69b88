/*
 * Draws a jersey for a starter, a bench for another place that is set, and nothing for an empty
 * one. The cell keeps its width in each case, so the columns stay in line.
 */
import { StyleSheet, View } from 'react-native';
import { assets } from '@/assets';
import { Icon } from '@/components/MD';
import type { PlayerTableRow } from '@/players/table/PlayerTableRow';

const { jersey, bench } = assets.icons.light;

interface LineupCellProps {
  place: PlayerTableRow['lineup_selection'];
  width: number;
}

export function LineupCell({ place, width }: LineupCellProps) {
  return (
    <View style={[styles.cell, { width }]}>
      {place ? <Icon src={place === 'starter' ? jersey : bench} fontSize={20} resizeMode="contain" /> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  cell: { alignItems: 'center' },
});
