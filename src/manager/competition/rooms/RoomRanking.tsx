import { useNavigation } from '@react-navigation/native';
import { StyleSheet, useWindowDimensions } from 'react-native';
import type { PrizeRoom } from '@/api/game/challenges';
import { useGetBRVInfo, useGetRoomRanking } from '@/api/game/hooks';
import type { RankingRow } from '@/api/game/rankings';
import { LoadFailure } from '@/components/layout/LoadFailure';
import { CircularProgress, PlatformView, rgba, View } from '@/components/MD';
import { FlashList } from '@/platform/FlashList';
import { useAppSelector } from '@/store/hooks';
import { RankingPosition } from '../../shared/RankingPosition';
import { useIsNarrow } from '../../shared/useIsNarrow';
import { RoomFrame } from './RoomFrame';
import { prizeAt } from './roomRules';

/** How the room's managers stand. The rows come up over the prize. */
export function RoomRanking({ room }: { room: PrizeRoom }) {
  const navigation = useNavigation();
  const { height } = useWindowDimensions();
  const isNarrow = useIsNarrow();
  const user_id = useAppSelector(({ auth }) => auth.user?.uid);
  const [info] = useGetBRVInfo();
  const [ranking, status, reread] = useGetRoomRanking(
    { room_id: room.id },
    { refetchOnMountOrArgChange: true },
  );

  const drawRow = ({ item, index }: { item: RankingRow; index: number }) => (
    <PlatformView style={styles.row}>
      <RankingPosition
        item={item}
        index={index + 1}
        userId={user_id}
        brvInfo={info}
        onClick={(user, creator_id) => navigation.navigate('BRVUser', { user_id: user, creator_id })}
        reward
        reward_image={prizeAt(room, index + 1)?.image_url}
        positionMinWidth={isNarrow ? 24 : 45}
        backgroundColor={rgba('white', 0.08)}
        testID={`room-place-${index + 1}`}
      />
    </PlatformView>
  );
  return (
    <RoomFrame room={room}>
      {ranking ? (
        <FlashList
          data={ranking}
          keyExtractor={([id]) => id}
          ListHeaderComponent={<PlatformView style={{ height: 0.3 * height }} />}
          renderItem={drawRow}
          extraData={info}
          testID="room-ranking"
        />
      ) : (
        <View flex1 centerCenter>
          {status === 'rejected' ? <LoadFailure onRetry={reread} /> : <CircularProgress />}
        </View>
      )}
    </RoomFrame>
  );
}

const styles = StyleSheet.create({
  row: { backgroundColor: '#0E082D', borderBottomWidth: 1, borderBottomColor: rgba('white', 0.1) },
});
