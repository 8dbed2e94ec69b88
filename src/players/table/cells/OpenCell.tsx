import { Pressable, StyleSheet } from 'react-native';
import { assets } from '@/assets';
import { Icon, PlatformView, rgba } from '@/components/MD';
import { translation } from '@/i18n';
import { openPlayerSheet } from '../openPlayerSheet';
import type { PlayerTableRow } from '../PlayerTableRow';

interface OpenCellProps {
  row: PlayerTableRow;
  width: number;
}

/** Opens the player's sheet, in tables too where a press on the row chooses him. */
export function OpenCell({ row, width }: OpenCellProps) {
  const hasClub = Boolean(row.team || row.team_name_short);
  return (
    <PlatformView style={[styles.cell, { width }]}>
      <Pressable
        role="button"
        aria-label={`${translation.t('open_player_label')} ${row.name}`}
        // Not `disabled`, which would leave the press to the row.
        aria-disabled={!hasClub}
        onPress={() => hasClub && openPlayerSheet(row)}
        style={[styles.button, !hasClub && styles.inert]}
      >
        <Icon src={assets.icons.light.graph} fontSize={25} resizeMode="contain" />
      </Pressable>
    </PlatformView>
  );
}

const styles = StyleSheet.create({
  cell: { alignItems: 'center' },
  button: {
    width: 45,
    height: 45,
    borderRadius: 8,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: rgba('white', 0.2),
  },
  inert: { opacity: 0.5 },
});
