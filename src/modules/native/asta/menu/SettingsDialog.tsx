import type BottomSheet from '@gorhom/bottom-sheet';
import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { type ComponentType, useEffect, useEffectEvent, useRef, useState } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { useReducedMotion } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { BottomModal, Icon, rgba, SheetBackdrop, spacingOf, Typography, View } from '@/components/MD';
import type { AppScreens } from '@/navigation';
import { useRoom } from '../RoomContext';
import type { MenuDialogProps, MenuEntry, MenuScene } from './menuEntries';
import { OrderDraft } from './OrderDraft';
import { useMenuEntries } from './useMenuEntries';

// In px.
const ROW = 55;
const AROUND_ROWS = 60;
/** Of the room, which stays in sight above a long menu. */
const LEFT_ABOVE = 40;

interface SettingsDialogProps {
  /** Of the box that the menu comes up in, in px. */
  height: number;
  /** The menu has gone down again, and nothing that it has opened is left. */
  onClose: () => void;
}

/** The menu of the auction room: what the person may do with the auction. */
export function SettingsDialog({ height, onClose }: SettingsDialogProps) {
  const sheet = useRef<BottomSheet>(null);
  const isStill = useReducedMotion();
  const { bottom } = useSafeAreaInsets();
  const room = useRoom();
  const navigation = useNavigation<NativeStackNavigationProp<AppScreens>>();
  const entries = useMenuEntries();
  const [opened, setOpened] = useState<{ Dialog: ComponentType<MenuDialogProps> } | null>(null);
  /** A page that covers the room puts the menu away, but no form that the person has changed. */
  const [isDown, setIsDown] = useState(false);
  const chosen = useRef<() => void>(undefined);
  const [draft, setDraft] = useState<readonly string[]>([]);

  function press(entry: MenuEntry, scene: MenuScene) {
    if (chosen.current) return;
    if ('Dialog' in entry) return setOpened({ Dialog: entry.Dialog });
    chosen.current = () => entry.act({ room, navigation }, scene);
    // Nobody can catch the sheet on its way down and find it open with something chosen.
    sheet.current?.forceClose();
  }
  /** Whoever waits for an answer may have closed his dialog, and type in the next one when it comes. */
  const close = () => setOpened((current) => (current === opened ? null : current));

  const end = useEffectEvent(onClose);
  useEffect(() => {
    if (isDown && !opened) end();
  }, [isDown, opened]);

  function finish() {
    setIsDown(true);
    // Whoever has gone on to another page meanwhile is not to lose that one.
    if (navigation.isFocused()) chosen.current?.();
  }
  return (
    <OrderDraft value={{ draft, setDraft }}>
      {isDown ? null : (
        <BottomModal
          ref={sheet}
          snapPoints={[Math.min(entries.length * ROW + AROUND_ROWS + bottom, height - LEFT_ABOVE)]}
          animateOnMount={!isStill}
          enablePanDownToClose
          enableOverDrag={false}
          backdropComponent={SheetBackdrop}
          onClose={finish}
        >
          <View bottomModal scrollable role="menu" pb={spacingOf(bottom)} testID="auction-menu">
            {entries.map(({ entry, scene }) => (
              <MenuRow key={entry.id} entry={entry} scene={scene} onPress={() => press(entry, scene)} />
            ))}
          </View>
        </BottomModal>
      )}
      {opened ? <opened.Dialog onClose={close} /> : null}
    </OrderDraft>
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
