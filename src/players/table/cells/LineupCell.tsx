/*
 * Shows a player's place in the line-up as a picture: a shirt for a starter, a bench for any other
 * place. Without a place the cell is empty but still keeps the column's width.
 */
import { StyleSheet } from 'react-native';
import { assets } from '@/assets';
import { Icon, PlatformView } from '@/components/MD';
import type { PlayerTableRow } from '../PlayerTableRow';

const { jersey, bench } = assets.icons.light;

interface LineupCellProps {
  place: PlayerTableRow['lineup_selection'];
  width: number;
}

export function LineupCell({ place, width }: LineupCellProps) {
  return (
    <PlatformView style={[styles.cell, { width }]}>
      {place ? <Icon src={place === 'starter' ? jersey : bench} fontSize={20} resizeMode="contain" /> : null}
    </PlatformView>
  );
}

const styles = StyleSheet.create({
  cell: { alignItems: 'center' },
});
