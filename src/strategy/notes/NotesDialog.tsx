import { useState } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { Dialog, Image, PlatformView, Typography, theme, View } from '@/components/MD';
import { translation } from '@/i18n';
import { useAppSelector } from '@/store/hooks';
import type { PlayerStrategy } from '@/store/records/strategies';
import {
  setCloseNoteModal,
  setUpdateElement,
  updatePlayerStrategyDialogModal,
} from '@/store/slices/appGeneral';
import { store } from '@/store/store';
import { NOTES, notesMap } from '../notesMap';
import { savePlayerStrategy } from '../savePlayerStrategy';
import { spinnerShown } from '../values/spinnerShown';
import { withoutComment } from './commentNote';

const close = () => store.dispatch(setCloseNoteModal());

/** Where a player's note tags are chosen. */
export function NotesDialog() {
  const entry = useAppSelector(({ appGeneral }) => appGeneral.openNoteModal && appGeneral.originalRow);
  return entry ? <OpenNotes key={entry.player_id} entry={entry} /> : null;
}

function OpenNotes({ entry }: { entry: PlayerStrategy }) {
  const [notes, setNotes] = useState(() => withoutComment(entry.notes ?? []));
  const toggle = (tag: string) =>
    setNotes(notes.includes(tag) ? notes.filter((note) => note !== tag) : [...notes, tag]);

  return (
    <Dialog
      open
      onClose={close}
      title={translation.t('choose_player_notes')}
      pxContent={0}
      hideCloseButton
      actionClick={() => save({ ...entry, notes })}
      testID="notes-dialog"
    >
      <PlatformView style={styles.tiles}>
        {Object.values(NOTES).map((tag) => (
          <NoteTile key={tag} tag={tag} isChosen={notes.includes(tag)} onPress={() => toggle(tag)} />
        ))}
      </PlatformView>
    </Dialog>
  );
}

async function save(entry: PlayerStrategy) {
  const { player_id, strategy_id, notes } = entry;
  await spinnerShown();
  savePlayerStrategy({ player_id, strategy_id, notes });
  store.dispatch(updatePlayerStrategyDialogModal(entry));
  store.dispatch(setUpdateElement(player_id));
  // Whoever closed the dialog meanwhile may have opened another player's.
  if (store.getState().appGeneral.originalRow?.player_id === player_id) close();
}

interface NoteTileProps {
  tag: string;
  isChosen: boolean;
  onPress: () => void;
}

function NoteTile({ tag, isChosen, onPress }: NoteTileProps) {
  const look = notesMap[tag];
  const fill = isChosen && look ? theme.palette[look.color].main : 'black';
  return (
    <Pressable role="checkbox" aria-checked={isChosen} onPress={onPress} style={styles.tile}>
      <View centerCenter style={[styles.badge, { backgroundColor: fill }]}>
        <Image src={look?.img} width={24} height={24} />
      </View>
      <Typography fontSize="xs" align="center" capitalize>
        {look?.name ?? tag}
      </Typography>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  tiles: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', rowGap: 12 },
  tile: { width: 80, alignItems: 'center', gap: 4 },
  badge: { width: 44, height: 44, borderRadius: 22 },
});
