/*
 * Shows the notes of a strategy entry as tiles and its comment in a box below, where a prompt
 * stands in for an empty comment. Nothing is edited in place: each press hands editOwnStrategy a
 * callback that opens the editor for tags or for the comment.
 */
import { StyleSheet } from 'react-native';
import { assets } from '@/assets';
import { PlatformView, rgba, Typography, View, ViewHeader } from '@/components/MD';
import { translation } from '@/i18n';
import type { PlayerStrategy } from '@/store/records/strategies';
import { editComment, editTags } from '@/strategy/editNotes';
import { editOwnStrategy } from '@/strategy/editOwnStrategy';
import { notesMap, shownNotes } from '@/strategy/notesMap';
import { AddNoteTile, NoteTile } from './NoteTile';

/** A player's tags and the comment on him. */
export function NotesBox({ entry }: { entry: PlayerStrategy }) {
  // Unknown tags are dropped before counting, so an entry that has only such tags still gets the
  // add tile at full strength.
  const tags = (entry.notes ?? []).filter((note) => notesMap[note]);
  // Shared by all tiles: pressing a tag opens the editor for the whole entry, just as adding does.
  const openTags = () => editOwnStrategy(() => editTags(entry));

  return (
    <View backgroundColor={rgba('black', 0.3)} borderRadius={4} p={1.5} spacing={1.5}>
      <ViewHeader size="small" title="Note" icon={assets.icons.light.edit} divider={false} px={0} py={0} />
      <PlatformView style={styles.tiles} testID="player-notes">
        {shownNotes(tags, tags.length).map((tag) => (
          <NoteTile key={tag} tag={tag} onPress={openTags} />
        ))}
        <AddNoteTile isFirst={tags.length === 0} onPress={openTags} />
      </PlatformView>
      <View
        clickable
        onClick={() => editOwnStrategy(() => editComment(entry))}
        role="button"
        aria-label={translation.t('add_note_title')}
        backgroundColor={rgba('white', 0.08)}
        borderRadius={3}
        p={1.5}
        minHeight={90}
        testID="player-comment"
      >
        <Typography color={entry.comment ? 'textPrimary' : 'textSecondary'}>
          {entry.comment || translation.t('add_note_title')}
        </Typography>
      </View>
    </View>
  );
}

/**
 * There is a gap between rows only; one between columns would push the fourth tile of 25% onto the
 * next row.
 */
const styles = StyleSheet.create({
  tiles: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 12 },
});
