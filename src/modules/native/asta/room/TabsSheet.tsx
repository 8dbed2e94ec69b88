import type BottomSheet from '@gorhom/bottom-sheet';
import { useIsFocused } from '@react-navigation/native';
import { Activity, useEffect, useRef, useState } from 'react';
import { StyleSheet, useWindowDimensions } from 'react-native';
import Animated, {
  useAnimatedReaction,
  useAnimatedStyle,
  useReducedMotion,
  useSharedValue,
} from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { scheduleOnRN } from 'react-native-worklets';
import { BottomModal, PlatformView, theme } from '@/components/MD';
import { listenToBackKey } from '@/platform/backKey';
import { useAppSelector } from '@/store/hooks';
import { RaiseElement } from '../bidding/RaiseElement';
import { useRoomChat } from '../chat/useRoomChat';
import { type RoomTabId, roomTabs } from './roomTabs';
import { SheetHandle, TabsContext } from './SheetHandle';
import { expandedHeight } from './sheetGeometry';
import { TabBody } from './TabBody';

interface TabsSheetProps {
  /** Of the box that the sheet lies over, in px. */
  height: number;
  /** What shows of the closed sheet, in px. */
  collapsed: number;
  onChange: (isOpen: boolean) => void;
}

/** Comes up over the board from the room's foot, where its tabs always show. */
export function TabsSheet({ height, collapsed, onChange }: TabsSheetProps) {
  const isSpectator = useAppSelector(({ asta }) => Boolean(asta.isSpectator));
  const isPlayerShown = useAppSelector(({ asta }) => (asta.auctionState ?? 'paused') !== 'paused');
  const messages = useRoomChat();
  const window = useWindowDimensions();
  const { bottom } = useSafeAreaInsets();
  const isStill = useReducedMotion();
  const sheet = useRef<BottomSheet>(null);
  const [tab, setTab] = useState<RoomTabId>('strategy');
  const index = useSharedValue(0);
  const position = useSharedValue(height);
  const [isOpen, setIsOpen] = useState(false);
  const [wasOpened, setWasOpened] = useState(false);

  // Another way of finding the next player begins with the strategy, where he may be chosen.
  const callMode = useAppSelector(({ asta }) => asta.asta?.asta_mode);
  const [knownMode, setKnownMode] = useState(callMode);
  if (callMode !== knownMode) {
    setKnownMode(callMode);
    setTab('strategy');
  }

  function show(open: boolean) {
    setIsOpen(open);
    if (open) setWasOpened(true);
    onChange(open);
  }
  useAnimatedReaction(
    () => index.get() > HARDLY_OPEN,
    (open, before) => {
      if (before !== null && open !== before) scheduleOnRN(show, open);
    },
  );
  // Over another page the way back is that page's.
  const isInSight = useIsFocused();
  useEffect(() => {
    if (isOpen && isInSight) return listenToBackKey(() => sheet.current?.snapToIndex(0));
  }, [isOpen, isInSight]);

  /** A second press on the open tab closes the sheet. */
  function select(pressed: RoomTabId) {
    if (!isOpen) sheet.current?.expand();
    else if (pressed === tab) sheet.current?.snapToIndex(0);
    setTab(pressed);
  }

  /**
   * The sheet's places move with the footer and the player in play. If it is on its way just then, it may rest beside
   * them, and a closed sheet that stands too high leaves the board inert.
   */
  function comeToRest(place: number) {
    if (place < 0) sheet.current?.snapToIndex(index.get() < 0.5 ? 0 : 1);
  }

  const aboveSheet = useAnimatedStyle(() => ({ transform: [{ translateY: position.get() }] }));
  return (
    <TabsContext value={{ tabs: roomTabs(isSpectator), selected: tab, select }}>
      <Animated.View style={[styles.edge, aboveSheet]} pointerEvents="box-none">
        <RaiseElement />
      </Animated.View>
      <BottomModal
        ref={sheet}
        snapPoints={[collapsed, expandedHeight(height, window.height, isPlayerShown)]}
        animateOnMount={!isStill}
        animatedIndex={index}
        animatedPosition={position}
        onChange={comeToRest}
        enableContentPanningGesture={false}
        handleComponent={SheetHandle}
        backgroundStyle={styles.background}
        style={styles.sheet}
      >
        <PlatformView style={[styles.body, { paddingBottom: isSpectator ? bottom : 0 }]}>
          {wasOpened ? (
            <Activity mode={isOpen ? 'visible' : 'hidden'}>
              <TabBody tab={tab} messages={messages} isVisible={isOpen} />
            </Activity>
          ) : null}
        </PlatformView>
      </BottomModal>
    </TabsContext>
  );
}

/** Of the way up: a sheet at rest may stand a fraction of a pixel off its place. */
const HARDLY_OPEN = 0.01;

const styles = StyleSheet.create({
  edge: { position: 'absolute', top: 0, left: 0, right: 0, height: 0 },
  background: {
    backgroundColor: theme.palette.black.main,
    borderTopLeftRadius: 12,
    borderTopRightRadius: 12,
  },
  sheet: { boxShadow: '0 -4px 20px rgba(0, 0, 0, 0.5)', borderTopLeftRadius: 12, borderTopRightRadius: 12 },
  body: { flex: 1, backgroundColor: theme.palette.background.primary },
});
