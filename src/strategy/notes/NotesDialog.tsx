import { useState } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { Dialog, Image, PlatformView, Typography, theme, useTakenAway } from '@/components/MD';
import { translation } from '@/i18n';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import type { NotesRequest, Numbered } from '@/store/records/requests';
import { closeRequest, setOpenNoteModal } from '@/store/slices/appGeneral';
import { keepTags, saveTags } from '../editNotes';
import { NOTES, notesMap } from '../notesMap';
import { spinnerShown } from '../values/spinnerShown';
import { type TagChoice, withTags } from './tags';

/** Where a player's note tags are chosen. */
export function NotesDialog() {
  const request = useAppSelector(({ appGeneral }) => appGeneral.openNoteModal);
  return request ? <OpenNotes key={request.number} {...request} /> : null;
}

function OpenNotes({ entry, tags = {}, number }: Numbered<NotesRequest>) {
  const dispatch = useAppDispatch();
  const notes = entry.notes ?? [];
  const [chosen, setChosen] = useState(() => withTags(notes, tags));
  const toggle = (tag: string) => setChosen(withTags(chosen, { [tag]: !chosen.includes(tag) }));

  const changes: TagChoice = Object.fromEntries([
    ...chosen.filter((tag) => !notes.includes(tag)).map((tag) => [tag, true]),
    ...withTags(notes, {})
      .filter((tag) => !chosen.includes(tag))
      .map((tag) => [tag, false]),
  ]);
  const isChanged = Object.keys(changes).length > 0;
  const decide = useTakenAway(() => {
    if (isChanged) keepTags(entry, changes);
  });

  function drop() {
    decide();
    dispatch(setOpenNoteModal(false));
  }
  /** Also after the person has closed the dialog: the tags were confirmed. */
  async function save() {
    decide();
    await spinnerShown();
    dispatch(closeRequest(number));
    saveTags(entry, changes);
  }

  return (
    <Dialog
      open
      onClose={drop}
      isChanged={isChanged}
      saveChanges={save}
      title={translation.t('choose_player_notes')}
      pxContent={0}
      hideCloseButton
      actionClick={save}
      testID="notes-dialog"
    >
      <PlatformView style={styles.tiles}>
        {Object.values(NOTES).map((tag) => (
          <NoteTile key={tag} tag={tag} isChosen={chosen.includes(tag)} onPress={() => toggle(tag)} />
        ))}
      </PlatformView>
    </Dialog>
  );
}

interface NoteTileProps {
  tag: string;
  isChosen: boolean;
  onPress: () => void;
}

function NoteTile({ tag, isChosen, onPress }: NoteTileProps) {
  const look = notesMap[tag];
  const fill = theme.palette[(isChosen && look?.color) || 'black'].main;
  return (
    <Pressable role="checkbox" aria-checked={isChosen} onPress={onPress} style={styles.tile}>
      <PlatformView style={[styles.badge, { backgroundColor: fill }]}>
        <Image src={look?.img} width={24} height={24} />
      </PlatformView>
      <Typography fontSize="xs" align="center" capitalize>
        {look?.name ?? tag}
      </Typography>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  tiles: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', rowGap: 12 },
  tile: { width: 80, alignItems: 'center', gap: 4 },
  badge: { width: 44, height: 44, borderRadius: 22, alignItems: 'center', justifyContent: 'center' },
});
