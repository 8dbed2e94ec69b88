import { Pressable, StyleSheet } from 'react-native';
import { Icon, PlatformView, RoleIcon, theme } from '@/components/MD';
import { CELL_HEIGHT } from '@/players/table/cells/Cell';
import { CellCaption, CellValue, TARGET_COLOR } from '@/players/table/cells/CellText';
import { useAppSelector } from '@/store/hooks';
import { eurolegheTeams, mapTeams } from '@/store/records/teams';
import type { MainValue } from '../table/StrategyTableRow';
import { NotesArea } from './NotesArea';

interface SpecializedMainCellProps {
  value: Pick<MainValue, 'name' | 'team' | 'notes' | 'mantra_roles'>;
  target?: boolean | number;
  onPress: () => void;
  /** Without it the cell shows no notes. */
  onNotesPress?: () => void;
}

/** Who the player is: club, name, and what the person noted about him. */
export function SpecializedMainCell({
  value: { name, team, notes, mantra_roles },
  target,
  onPress,
  onNotesPress,
}: SpecializedMainCellProps) {
  const isMantra = useAppSelector(({ strategy }) => strategy.strategyType === 'mantra');

  return (
    <PlatformView style={styles.box}>
      <Pressable role="button" onPress={onPress} style={!onNotesPress && styles.alone}>
        <CellCaption>{mapTeams[team] ?? eurolegheTeams[team]}</CellCaption>
        <PlatformView style={[styles.line, !onNotesPress && styles.alone]}>
          <CellValue style={[styles.name, target ? styles.target : undefined]}>
            {name.toLowerCase()}
          </CellValue>
          {target ? <Icon name="star" fontSize={19} color={TARGET_COLOR} /> : null}
        </PlatformView>
      </Pressable>
      {onNotesPress ? (
        <PlatformView style={styles.notes}>
          {isMantra ? (
            <>
              <PlatformView style={styles.roles}>
                {mantra_roles.map((role) => (
                  <RoleIcon key={role} position={role} size={15} fontSize={10} />
                ))}
              </PlatformView>
              <PlatformView style={styles.divider} />
            </>
          ) : null}
          <NotesArea notes={notes} most={isMantra ? 4 : 6} onPress={onNotesPress} />
        </PlatformView>
      ) : null}
    </PlatformView>
  );
}

const styles = StyleSheet.create({
  box: { width: 125, height: CELL_HEIGHT },
  line: { flexDirection: 'row', alignItems: 'center' },
  alone: { flex: 1 },
  name: { flexShrink: 1, fontSize: theme.typography.size.lg, textTransform: 'capitalize' },
  target: { color: TARGET_COLOR },
  notes: { flexDirection: 'row', gap: 4 },
  roles: { flexDirection: 'row', gap: 2.4 },
  divider: { width: 1, backgroundColor: theme.palette.elements.divider.primary },
});
