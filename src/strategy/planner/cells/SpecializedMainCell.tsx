/*
 * Draws a player's main cell as two press areas, one above the other. The upper one shows the
 * club, or the label of a waiting edit, above the name; the lower one holds the notes and exists
 * only when a notes handler is passed. The rule set in the store decides whether role icons and a
 * divider stand before the notes, and with that how many notes are shown. Without the lower area
 * the upper one stretches over the height of the cell.
 */
import { Pressable, StyleSheet } from 'react-native';
import { Icon, PlatformView, RoleIcon, theme } from '@/components/MD';
import { translation } from '@/i18n';
import { CELL_HEIGHT } from '@/players/table/cells/Cell';
import { CellCaption, CellValue, TARGET_COLOR } from '@/players/table/cells/CellText';
import { useAppSelector } from '@/store/hooks';
import type { PlayerStrategy } from '@/store/records/strategies';
import { eurolegheTeams, mapTeams } from '@/store/records/teams';
import { selectIsWaiting } from '../../savePlayerStrategy';
import type { CellProps } from '../table/cellTypes';
import type { MainValue } from '../table/StrategyTableRow';
import { cellWidth } from './cellWidth';
import { NotesArea } from './NotesArea';

interface SpecializedMainCellProps {
  entry: Pick<PlayerStrategy, 'player_id' | 'strategy_id'>;
  /**
   * `team` is looked up among `mapTeams` first and among `eurolegheTeams` only when it is missing
   * there. Each role in `mantra_roles` serves as a React key, so none may occur twice.
   */
  value: Pick<MainValue, 'name' | 'team' | 'notes' | 'mantra_roles'>;
  /**
   * Only its truthiness counts: 0 marks nobody, 1 or 25 colours the name and adds the star.
   */
  target?: boolean | number;
  cellProps: CellProps;
  onPress: () => void;
  /** Without it the cell shows no notes. */
  onNotesPress?: () => void;
}

/**
 * Who the player is: club, name, and what the person noted about him. An edit that waits for a line is said in place of
 * the club.
 */
export function SpecializedMainCell({
  entry,
  value: { name, team, notes, mantra_roles },
  target,
  cellProps,
  onPress,
  onNotesPress,
}: SpecializedMainCellProps) {
  // The icons take room from the notes: a player with six of them shows four under these rules and
  // all six otherwise.
  const isMantra = useAppSelector(({ strategy }) => strategy.strategyType === 'mantra');
  const isWaiting = useAppSelector(selectIsWaiting(entry));

  return (
    <PlatformView style={[styles.box, cellWidth(cellProps.width)]}>
      <Pressable role="button" onPress={onPress} style={!onNotesPress && styles.alone}>
        {isWaiting ? (
          <CellCaption style={styles.waiting}>{translation.t('edit_waiting_label')}</CellCaption>
        ) : (
          <CellCaption>{mapTeams[team] ?? eurolegheTeams[team]}</CellCaption>
        )}
        <PlatformView style={[styles.line, !onNotesPress && styles.alone]}>
          <CellValue style={[styles.name, target ? styles.target : undefined]}>
            {name.toLowerCase()}
          </CellValue>
          {target ? <Icon name="star" fontSize={19} color={TARGET_COLOR} /> : null}
        </PlatformView>
      </Pressable>
      {onNotesPress ? (
        <Pressable
          role="button"
          aria-label={translation.t('add_notes_short')}
          onPress={onNotesPress}
          style={styles.notes}
        >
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
          <NotesArea notes={notes} most={isMantra ? 4 : 6} />
        </Pressable>
      ) : null}
    </PlatformView>
  );
}

/**
 * In `notes` the top margin of -5 and the padding of 5 cancel out, so the press area grows upwards
 * while its content stays in place. The bottom margin of -8 lets it reach into the 8 px that the
 * row leaves below its cells.
 */
const styles = StyleSheet.create({
  box: { height: CELL_HEIGHT },
  line: { flexDirection: 'row', alignItems: 'center' },
  alone: { flex: 1 },
  name: { flexShrink: 1, fontSize: theme.typography.size.lg, textTransform: 'capitalize' },
  target: { color: TARGET_COLOR },
  waiting: { color: theme.palette.warning.focus },
  /** The lower half of the row can be pressed, which is more than the cell and the small line in it. */
  notes: {
    flexGrow: 1,
    flexDirection: 'row',
    alignItems: 'flex-start',
    gap: 4,
    marginTop: -5,
    paddingTop: 5,
    marginBottom: -8,
  },
  roles: { flexDirection: 'row', gap: 2.4 },
  divider: { width: 1, height: 15, backgroundColor: theme.palette.elements.divider.primary },
});
