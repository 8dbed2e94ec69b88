import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { PlatformView } from '@/components/MD';
import { Inert } from '@/platform/inert';
import { useAppSelector } from '@/store/hooks';
import { RoomHeader } from './RoomHeader';
import { collapsedHeight } from './sheetGeometry';
import { TabsSheet } from './TabsSheet';

/** The open room: the teams' board under the player in play, the tabs over it, and the controls at its foot. */
export function RoomView({ from }: { from?: string }) {
  const isSpectator = useAppSelector(({ asta }) => Boolean(asta.isSpectator));
  const [height, setHeight] = useState(0);
  const [isCovered, setIsCovered] = useState(false);
  return (
    <PlatformView style={styles.fill}>
      <PlatformView style={styles.fill} onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}>
        <Inert when={isCovered}>
          <RoomHeader from={from} />
          <PlatformView style={[styles.fill, { marginBottom: collapsedHeight(isSpectator ? 0 : null) }]} />
        </Inert>
        {height > 0 ? <TabsSheet height={height} onChange={setIsCovered} /> : null}
      </PlatformView>
    </PlatformView>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
