import type BottomSheet from '@gorhom/bottom-sheet';
import { useRef, useState } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { useReducedMotion } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { BottomModal, Icon, rgba, SheetBackdrop, Typography, View } from '@/components/MD';
import { useRoom } from '../RoomContext';
import type { MenuEntry, MenuScene } from './menuEntries';
import { useMenuEntries } from './useMenuEntries';

// In px.
const ROW = 55;
const AROUND_ROWS = 60;
/** Of the room, which stays in sight above a long menu. */
const LEFT_ABOVE = 40;

interface SettingsDialogProps {
  /** Of the box that the menu comes up in, in px. */
  height: number;
  /** The menu has gone down again. */
  onClose: () => void;
}

/** The menu of the auction room: what the person may do with the auction. */
export function SettingsDialog({ height, onClose }: SettingsDialogProps) {
  const sheet = useRef<BottomSheet>(null);
  const isStill = useReducedMotion();
  const { bottom } = useSafeAreaInsets();
  const room = useRoom();
  const entries = useMenuEntries();
  const [opened, setOpened] = useState<MenuEntry>();
  const Dialog = opened && 'Dialog' in opened ? opened.Dialog : null;

  function press(entry: MenuEntry) {
    if ('Dialog' in entry) return setOpened(entry);
    sheet.current?.close();
    entry.act(room);
  }
  return (
    <>
      <BottomModal
        ref={sheet}
        snapPoints={[Math.min(entries.length * ROW + AROUND_ROWS + bottom, height - LEFT_ABOVE)]}
        animateOnMount={!isStill}
        enablePanDownToClose
        enableOverDrag={false}
        backdropComponent={SheetBackdrop}
        onClose={onClose}
      >
        <View bottomModal scrollable role="menu" testID="auction-menu">
          {entries.map(({ entry, scene }) => (
            <MenuRow key={entry.id} entry={entry} scene={scene} onPress={() => press(entry)} />
          ))}
        </View>
      </BottomModal>
      {Dialog ? <Dialog onClose={() => setOpened(undefined)} /> : null}
    </>
  );
}

interface MenuRowProps {
  entry: MenuEntry;
  scene: MenuScene;
  onPress: () => void;
}

function MenuRow({ entry, scene, onPress }: MenuRowProps) {
  return (
    <Pressable
      role="menuitem"
      onPress={onPress}
      style={({ pressed }) => [styles.row, pressed && styles.pressed]}
      testID={`auction-menu-${entry.id}`}
    >
      <Icon {...entry.icon(scene)} fontSize={25} color="white" />
      <Typography fontSize="2xl" capitalize style={styles.label}>
        {entry.label(scene)}
      </Typography>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: {
    minHeight: ROW,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    paddingHorizontal: 16,
    borderBottomWidth: 0.5,
    borderBottomColor: rgba('white', 0.4),
  },
  pressed: { backgroundColor: rgba('white', 0.1) },
  label: { flexShrink: 1 },
});
