/*
 * Shows a player's name with small pictures after it, and his next match beneath. The pictures
 * come from marksOf: absences first, then a bonus or malus. The name line is a button only when
 * `onClick` is given, and the match line is left out while either club is unknown.
 */
import { Pressable, StyleSheet, Text } from 'react-native';
import { assets } from '@/assets';
import { Icon, PlatformView, theme } from '@/components/MD';
import { translation } from '@/i18n';
import { touchRoom } from '@/platform/touchRoom';
import { absencePictures } from '../absence';
import type { PlayerTableRow } from '../PlayerTableRow';
import { CELL_HEIGHT } from './Cell';
import { CellCaption } from './CellText';
import { PlayerName } from './PlayerName';

interface SpecializedNameCellProps {
  row: PlayerTableRow;
  width: number;
  /**
   * With it the cell fills the free room and `width` is its minimum; without it `width` is exact.
   */
  fullWidth?: boolean;
  /** Without it a press on the name goes to the row. */
  onClick?: () => void;
}

/** A name with what keeps the player from playing or changes his score, over his next match. */
export function SpecializedNameCell({ row, width, fullWidth, onClick }: SpecializedNameCellProps) {
  // Shared by the button and the plain view below, so both show the same name and marks. Each
  // picture serves as its own key, which needs the pictures of one row to differ.
  const nameLine = (
    <>
      <PlayerName name={row.name} />
      {marksOf(row).map(({ picture, size }) => (
        <Icon key={picture} src={picture} fontSize={size} resizeMode="contain" />
      ))}
    </>
  );
  // The match needs text on both sides of the en dash: "INT – MIL" is shown, " – MIL" is not. The
  // postponed mark sits inside the caption's text, so it runs on in the same line and vanishes
  // with the match.
  return (
    <PlatformView style={[styles.cell, fullWidth ? { flex: 1, minWidth: width } : { width }]}>
      {onClick ? (
        <Pressable role="button" onPress={onClick} {...touchRoom(28)} style={styles.line}>
          {nameLine}
        </Pressable>
      ) : (
        <PlatformView style={styles.line}>{nameLine}</PlatformView>
      )}
      {hasBothClubs(row.next_match) ? (
        <CellCaption style={styles.match}>
          {row.next_match}
          {row.next_match_postponed ? (
            <Text style={styles.postponed}> {translation.t('postponed_mark')}</Text>
          ) : null}
        </CellCaption>
      ) : null}
    </PlatformView>
  );
}

/**
 * A `trainedValue` of 0, or none, adds no mark; above 0 it adds the bonus, below 0 the malus. An
 * injured player with -1 thus gets his absence at 15 px and then the malus at 18 px.
 */
function marksOf(row: PlayerTableRow) {
  const { trainedValue = 0 } = row;
  const { colored } = assets.icons;
  return [
    ...absencePictures(row).map((picture) => ({ picture, size: 15 })),
    ...(trainedValue ? [{ picture: trainedValue > 0 ? colored.bonus : colored.malus, size: 18 }] : []),
  ];
}

/** A club that is not known yet leaves its side of the dash empty. */
const hasBothClubs = (match = '') => /\S – \S/.test(match);

/**
 * The height is a minimum, so the name and the match beneath it can stretch the cell.
 */
const styles = StyleSheet.create({
  cell: { minHeight: CELL_HEIGHT, justifyContent: 'center', paddingRight: 4 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  match: { fontSize: theme.typography.size.sm },
  postponed: { color: theme.palette.warning.focus },
});
