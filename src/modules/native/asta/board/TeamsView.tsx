import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';
import { compare, PlatformView } from '@/components/MD';
import type { AuctionRootState } from '@/modules/shared/asta/selectors';
import { useAppSelector } from '@/store/hooks';
import { COLUMN_WIDTH } from './sizes';
import { TeamsCardBody } from './TeamsCardBody';
import { TeamsCardHead } from './TeamsCardHead';

/** All teams of the league side by side. The heads stay while the rest scrolls down; sideways all move as one. */
export function TeamsView() {
  const teamIds = useAppSelector(selectColumns, compare);
  const [, openMenu] = useState<string | null>(null);
  if (teamIds.length === 0) return null;

  return (
    <Animated.ScrollView
      horizontal
      bounces={false}
      contentContainerStyle={[styles.board, { width: teamIds.length * COLUMN_WIDTH }]}
    >
      <PlatformView style={styles.row}>
        {teamIds.map((id) => (
          <TeamsCardHead key={id} fantateam_id={id} onMenu={openMenu} />
        ))}
      </PlatformView>
      <ScrollView nestedScrollEnabled showsVerticalScrollIndicator={false}>
        <PlatformView style={styles.row}>
          {teamIds.map((id) => (
            <TeamsCardBody key={id} fantateam_id={id} />
          ))}
        </PlatformView>
      </ScrollView>
    </Animated.ScrollView>
  );
}

/** In call order; none before the teams' purchases have been summed up. */
const selectColumns = ({ asta }: AuctionRootState): string[] =>
  (asta.asta?.fantateams ?? [])
    .map(({ fantateam_id }) => fantateam_id)
    .filter((id) => asta.teamPurchasesInfo?.[id]);

const styles = StyleSheet.create({
  board: { flexDirection: 'column', minWidth: '100%', height: '100%' },
  row: { flexDirection: 'row' },
});
