import { useState } from 'react';
import { StyleSheet, useWindowDimensions } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { PlatformView } from '@/components/MD';
import { Inert } from '@/platform/inert';
import { ScrollView } from '@/platform/scrollers';
import { useAppSelector } from '@/store/hooks';
import { AstaFooter } from '../bidding/AstaFooter';
import { TeamsView } from '../board/TeamsView';
import { SettingsDialog } from '../menu/SettingsDialog';
import { AstaPlayerInfoBanner } from '../panels/AstaPlayerInfoBanner';
import { CallPlayerDashBoard } from '../panels/CallPlayerDashBoard';
import { useCutOffWork } from '../rosters/useCutOffWork';
import { useSoundBoard } from '../sound/useSoundBoard';
import { FooterPlace } from './FooterPlace';
import { RoomHeader } from './RoomHeader';
import { SignInFooter } from './SignInFooter';
import { collapsedHeight } from './sheetGeometry';
import { TabsSheet } from './TabsSheet';

/** In px: there the board would be left without room beside what stands above it, and all scrolls as one. */
const LOW_WINDOW = 500;

interface RoomViewProps {
  from?: string;
  /** Until then the person can watch, and do nothing. */
  needsSignIn: boolean;
}

/** The open room: the teams' board under the player in play, the tabs over it, and the controls at its foot. */
export function RoomView({ from, needsSignIn }: RoomViewProps) {
  useSoundBoard();
  useCutOffWork();
  const isSpectator = useAppSelector(({ asta }) => Boolean(asta.isSpectator));
  const { bottom } = useSafeAreaInsets();
  const collapsed = collapsedHeight(isSpectator ? bottom : null);
  const AboveSheet = useWindowDimensions().height < LOW_WINDOW ? ScrollView : PlatformView;
  const [height, setHeight] = useState(0);
  const [heightAboveFooter, setHeightAboveFooter] = useState(0);
  const [isCovered, setIsCovered] = useState(false);
  const [isMenuOpen, setIsMenuOpen] = useState(false);
  return (
    <PlatformView style={styles.fill} onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}>
      <PlatformView
        style={styles.fill}
        onLayout={({ nativeEvent }) => setHeightAboveFooter(nativeEvent.layout.height)}
      >
        <Inert when={isCovered}>
          <AboveSheet style={[styles.fill, { marginBottom: collapsed }]}>
            <RoomHeader from={from} onOpenMenu={isSpectator ? undefined : () => setIsMenuOpen(true)} />
            <PlayerPanel isSpectator={isSpectator} />
            <TeamsView />
          </AboveSheet>
        </Inert>
        {heightAboveFooter > 0 ? (
          <TabsSheet height={heightAboveFooter} collapsed={collapsed} onChange={setIsCovered} />
        ) : null}
      </PlatformView>
      {isSpectator ? null : <FooterPlace>{needsSignIn ? <SignInFooter /> : <AstaFooter />}</FooterPlace>}
      {isMenuOpen ? <SettingsDialog height={height} onClose={() => setIsMenuOpen(false)} /> : null}
    </PlatformView>
  );
}

function PlayerPanel({ isSpectator }: { isSpectator: boolean }) {
  const hasPlayer = useAppSelector(({ asta }) => asta.activePlayerId !== null);
  if (hasPlayer) return <AstaPlayerInfoBanner />;
  return isSpectator ? null : <CallPlayerDashBoard />;
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
