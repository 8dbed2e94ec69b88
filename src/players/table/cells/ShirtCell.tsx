/*
 * Chooses what stands in the shirt column: a stadium picture for a row with a `type`, else the
 * club's shirt with the player's role or roles, drawn by SpecializedTeamCell.
 */
import { StyleSheet } from 'react-native';
import { assets, teams } from '@/assets';
import { Icon, PlatformView } from '@/components/MD';
import { clubShirt } from '@/players/pictures';
import type { PlayerTableRow } from '../PlayerTableRow';
import { SpecializedTeamCell } from './SpecializedTeamCell';

interface ShirtCellProps {
  row: PlayerTableRow;
  isMantra: boolean;
  width: number;
}

/** Club and roles, or a stadium where the row is no player. */
export function ShirtCell({ row: { type, team, role, mantra_roles }, isMantra, width }: ShirtCellProps) {
  // This must come first, since such a row is no player and would otherwise get a shirt and a role
  // badge.
  if (type) {
    return (
      <PlatformView style={[styles.stadium, { width }]}>
        <Icon src={assets.icons.colored.stadium} fontSize={30} resizeMode="contain" />
      </PlatformView>
    );
  }
  // Where clubShirt finds no picture the empty shirt stands in. In mantra mode the badge gets the
  // player's mantra roles instead of his one role.
  return (
    <SpecializedTeamCell
      src={clubShirt(team) ?? teams.shirts.empty_full}
      role={isMantra ? mantra_roles : role}
      isMantra={isMantra}
      width={width}
    />
  );
}

const styles = StyleSheet.create({
  stadium: { alignItems: 'center' },
});
