import { StyleSheet } from 'react-native';
import { assets } from '@/assets';
import { PlatformView, rgba, Typography, View, ViewHeader } from '@/components/MD';
import { translation } from '@/i18n';
import type { PlayerStrategy } from '@/store/records/strategies';
import { editOwnStrategy } from '@/strategy/editOwnStrategy';
import { notesMap, shownNotes } from '@/strategy/notesMap';
import { askForNotes, askForValue } from '@/strategy/requests';
import { AddNoteTile, NoteTile } from './NoteTile';
import { saveComment } from './saveComment';

/** A player's tags and the comment on him. */
export function NotesBox({ entry }: { entry: PlayerStrategy }) {
  const tags = (entry.notes ?? []).filter((note) => notesMap[note]);
  const editTags = () => editOwnStrategy(() => askForNotes(entry));
  const editComment = () =>
    editOwnStrategy(() =>
      askForValue({
        type: 'comment',
        data: { prov: entry.comment },
        callback: (comment) => saveComment(entry, comment),
      }),
    );

  return (
    <View backgroundColor={rgba('black', 0.3)} borderRadius={4} p={1.5} spacing={1.5}>
      <ViewHeader size="small" title="Note" icon={assets.icons.light.edit} divider={false} px={0} py={0} />
      <PlatformView style={styles.tiles} testID="player-notes">
        {shownNotes(tags, tags.length).map((tag) => (
          <NoteTile key={tag} tag={tag} onPress={editTags} />
        ))}
        <AddNoteTile isFirst={tags.length === 0} onPress={editTags} />
      </PlatformView>
      <View
        clickable
        onClick={editComment}
        accessibilityRole="button"
        accessibilityLabel={translation.t('add_note_title')}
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

const styles = StyleSheet.create({
  tiles: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 12 },
});
