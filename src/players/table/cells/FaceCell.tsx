/*
 * Draws a player's picture in the middle of the column's width, with his role as a small badge on
 * its lower right corner.
 */
import { StyleSheet } from 'react-native';
import { PlatformView, PlayerImage, RoleIcon } from '@/components/MD';
import { playerPicture } from '@/players/pictures';
import type { PlayerTableRow } from '../PlayerTableRow';

interface FaceCellProps {
  row: PlayerTableRow;
  width: number;
}

export function FaceCell({ row: { player_id, role }, width }: FaceCellProps) {
  return (
    <PlatformView style={[styles.cell, { width }]}>
      <PlatformView>
        <PlayerImage src={playerPicture(player_id)} size={30} />
        <PlatformView style={styles.role}>
          <RoleIcon position={role} size={14} fontSize={8} weight={600} />
        </PlatformView>
      </PlatformView>
    </PlatformView>
  );
}

/**
 * The badge is placed from the view around the 30 px picture, not from the wider cell; its
 * negative offsets let it hang out by 3 and 5 px.
 */
const styles = StyleSheet.create({
  cell: { alignItems: 'center', justifyContent: 'center' },
  role: { position: 'absolute', right: -3, bottom: -5 },
});
