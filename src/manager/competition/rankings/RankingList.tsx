/*
 * Draws a ranking as a recycling list whose rows lead to the user they show. Order and positions
 * come finished in `ranking`; the component itself only finds the signed-in user's row. When
 * `startsAtOwn` is set, the list opens at that row and a floating button scrolls back to the top
 * through the list's ref.
 */
import { useNavigation } from '@react-navigation/native';
import type { FlashListRef } from '@shopify/flash-list';
import { useRef } from 'react';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useGetBRVInfo } from '@/api/game/hooks';
import { Icon, IconButton, PlatformView, rgba } from '@/components/MD';
import { FlashList } from '@/platform/FlashList';
import { useAppSelector } from '@/store/hooks';
import { RankingPosition } from '../../shared/RankingPosition';
import type { Ranked } from './rankingRules';

interface RankingListProps {
  /**
   * Shown in the order given. The place on a row is the entry's own `position`, not its index in
   * this array.
   */
  ranking: Ranked[];
  /** Opens at the user's own place, with a way to the top. */
  startsAtOwn: boolean;
}

export function RankingList({ ranking, startsAtOwn }: RankingListProps) {
  const navigation = useNavigation();
  const insets = useSafeAreaInsets();
  const list = useRef<FlashListRef<Ranked>>(null);
  const user_id = useAppSelector(({ auth }) => auth.user?.uid);
  const [info] = useGetBRVInfo();
  // An index into `ranking`, or -1 if the user is not in it. Both -1 and 0 lead to no initial
  // index, since the list opens at the top anyway; 41 opens it at the row with index 41.
  const ownPlace = ranking.findIndex(({ row: [id] }) => id === user_id);
  // `extraData` is needed because the rows also depend on `info`, which may arrive after them:
  // with the data unchanged, the list would not draw them again. Holding the visible rows in place
  // is switched off, so a changed ranking does not move the scroll position by itself. The button
  // stays clear of the bottom inset: with 34 it sits at 20 + 34 = 54.
  return (
    <PlatformView style={styles.fill}>
      <FlashList
        ref={list}
        data={ranking}
        keyExtractor={({ row: [id] }) => id}
        initialScrollIndex={startsAtOwn && ownPlace > 0 ? ownPlace : undefined}
        maintainVisibleContentPosition={{ disabled: true }}
        contentContainerStyle={{ paddingBottom: insets.bottom }}
        ItemSeparatorComponent={Line}
        extraData={info}
        renderItem={({ item: { row, position } }) => (
          <RankingPosition
            item={row}
            index={position}
            userId={user_id}
            brvInfo={info}
            showColor
            onClick={(id, creator_id) => navigation.navigate('BRVUser', { user_id: id, creator_id })}
            testID={`ranking-row-${position}`}
          />
        )}
      />
      {startsAtOwn ? (
        <IconButton
          backgroundColor={rgba('white', 0.4)}
          onClick={() => list.current?.scrollToOffset({ offset: 0, animated: true })}
          testID="ranking-to-top"
          style={[styles.toTop, { bottom: 20 + insets.bottom }]}
        >
          <Icon name="expand_less" />
        </IconButton>
      ) : null}
    </PlatformView>
  );
}

const Line = () => <PlatformView style={styles.line} />;

const styles = StyleSheet.create({
  fill: { flex: 1 },
  line: { height: 0.5, backgroundColor: rgba('white', 0.3) },
  toTop: { position: 'absolute', right: 10, width: 50, height: 50, borderRadius: 25 },
});
