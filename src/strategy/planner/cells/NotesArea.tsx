/*
 * Shows a player's notes as small coloured badges, or a plus sign with a short label when there
 * are none. shownNotes picks the badges from the notes and the room given, and each note is looked
 * up in notesMap for its colour and picture. Presses are left to the surrounding cell.
 */
import { Image } from 'expo-image';
import { StyleSheet } from 'react-native';
import { Icon, PlatformView, theme } from '@/components/MD';
import { translation } from '@/i18n';
import { CellCaption } from '@/players/table/cells/CellText';
import { COMMENT_MARK } from '../../notes/commentNote';
import { notesMap, shownNotes } from '../../notesMap';

interface NotesAreaProps {
  notes?: readonly string[] | null;
  /** How many badges there is room for. */
  most: number;
}

export function NotesArea({ notes, most }: NotesAreaProps) {
  return (
    <PlatformView style={styles.area}>
      {notes?.length ? (
        shownNotes(notes, most).map((note) => <NoteBadge key={note} note={note} />)
      ) : (
        <>
          <Icon name="add" fontSize={12} color={theme.palette.text.secondary} />
          <CellCaption style={styles.label}>{translation.t('add_notes_short')}</CellCaption>
        </>
      )}
    </PlatformView>
  );
}

function NoteBadge({ note }: { note: string }) {
  // An empty note draws nothing, though it still counts in notes.length.
  if (!note) return null;
  // A comment holds free text, so it cannot be a key itself; the mark anywhere in it selects the
  // 'comment' entry. A note without an entry gives a badge with no colour and no picture.
  const look = notesMap[note.includes(COMMENT_MARK) ? 'comment' : note];
  return (
    <PlatformView style={[styles.badge, look && { backgroundColor: theme.palette[look.color].main }]}>
      <Image accessibilityLabel="" source={look?.img} style={styles.picture} />
    </PlatformView>
  );
}

const styles = StyleSheet.create({
  area: { flexDirection: 'row', alignItems: 'center', gap: 2.4 },
  badge: { padding: 3, borderRadius: 10 },
  picture: { width: 9, height: 9 },
  label: { textTransform: 'capitalize' },
});
