import { createContext, useContext } from 'react';
import { StyleSheet, useWindowDimensions } from 'react-native';
import { GroupButtons, Icon, PlatformView, rgba } from '@/components/MD';
import type { RoomTabId, roomTabs } from './roomTabs';

interface Tabs {
  tabs: ReturnType<typeof roomTabs>;
  selected: RoomTabId;
  select: (tab: RoomTabId) => void;
}

/** The sheet draws its handle itself, and hands it nothing of the room's. */
export const TabsContext = createContext<Tabs | null>(null);

// In px.
export const HANDLE_HEIGHT = 75;
/** The tabs leave more room for the mark than it takes. */
const SPARE = 5;

/** How many times the labels' size a narrow screen is wide, so that "Strategia" stands in a seventh of it. */
const LABEL_SHARE = 36;

/** The tabs, and the mark by which the sheet is drawn up. */
export function SheetHandle() {
  const tabs = useContext(TabsContext);
  const { width } = useWindowDimensions();
  if (!tabs) return null;
  return (
    <PlatformView style={styles.handle}>
      <PlatformView style={styles.tabs}>
        <GroupButtons
          type="tab"
          iconButtons
          buttons={tabs.tabs}
          value={tabs.selected}
          onChange={tabs.select}
          selectorColor="success"
          fontSize={Math.min(12, width / LABEL_SHARE)}
        />
      </PlatformView>
      <PlatformView style={styles.mark} pointerEvents="none">
        <Icon name="maximize" fontSize={30} color={rgba('white', 0.6)} />
      </PlatformView>
    </PlatformView>
  );
}

const styles = StyleSheet.create({
  handle: {
    height: HANDLE_HEIGHT,
    overflow: 'hidden',
    borderTopLeftRadius: 12,
    borderTopRightRadius: 12,
    borderTopWidth: 1,
    borderTopColor: rgba('white', 0.25),
  },
  tabs: { marginTop: -SPARE },
  mark: { position: 'absolute', top: 0, left: 0, right: 0, alignItems: 'center' },
});
