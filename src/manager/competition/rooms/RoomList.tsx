import { useNavigation } from '@react-navigation/native';
import { useWindowDimensions } from 'react-native';
import type { PrizeRoom } from '@/api/game/challenges';
import { assets } from '@/assets';
import { Icon, Image, PlatformView, readableWidth, rgba, Typography, View } from '@/components/MD';
import { serverText } from '@/i18n';
import { BackPicture } from '../../shared/BackPicture';
import { useIsNarrow } from '../../shared/useIsNarrow';
import { roomColor } from './roomColor';
import { isFree } from './roomRules';
import { StartCountDown } from './StartCountDown';

/** In px. */
const GAP = 12;

const useCardWidth = () => (readableWidth(useWindowDimensions().width) - 68) / 2;

interface RoomListProps {
  type: PrizeRoom['type'];
  /** Of both types. */
  rooms: readonly PrizeRoom[];
}

/** The rooms of one type, two in a line. */
export function RoomList({ type, rooms }: RoomListProps) {
  const navigation = useNavigation();
  const width = useCardWidth();
  return (
    <View direction="row" wrap spacing={1.5} style={{ width: 2 * width + GAP, alignSelf: 'center' }}>
      {rooms
        .filter((room) => room.type === type)
        .map((room) => (
          <RoomCard
            key={room.id}
            room={room}
            onClick={() => navigation.navigate('RoomPage', { room, canSubscribe: isFree(rooms, room) })}
          />
        ))}
    </View>
  );
}

function RoomCard({ room, onClick }: { room: PrizeRoom; onClick: () => void }) {
  const width = useCardWidth();
  /** Days, hours and minutes take all the room that there is. */
  const isNarrow = useIsNarrow();
  const { light, dark } = assets.icons;
  const name = serverText(room.name);
  return (
    <View
      clickable
      onClick={onClick}
      role="button"
      aria-label={name}
      testID={`room-${name}`}
      overflowHidden
      borderRadius={3}
      border={`1px solid ${rgba('white', 0.2)}`}
      style={{ width, height: 200 }}
    >
      <BackPicture src={room.image_url} resizeMode="cover" />
      <PlatformView style={{ flex: 1, alignItems: 'center', justifyContent: 'center' }}>
        <Image src={room.image_prize_url} newLibrary width={width} height={110} resizeMode="contain" />
      </PlatformView>
      <View
        direction="row"
        centerCenter
        spacing={0.5}
        px={0.5}
        minHeight={28}
        backgroundColor={roomColor(room)}
      >
        <Icon src={dark.cup} fontSize={16} />
        <View flexShrink>
          <Typography variant="h8" color="black" noWrap>
            {name}
          </Typography>
        </View>
      </View>
      <View direction="row" backgroundColor={rgba('black', 0.75)} py={0.5}>
        <View flex={1} alignItems="center">
          <Typography fontSize={11} color="textSecondary" noWrap>
            partecipanti
          </Typography>
          <View direction="row" centerCenter spacing={0.5}>
            <Icon src={light.users} fontSize={12} />
            <Typography fontSize={11}>{room.user_count ?? 0}</Typography>
          </View>
        </View>
        <View flex={1.1} alignItems="center">
          <Typography fontSize={11} color="textSecondary" noWrap>
            inizia tra
          </Typography>
          <View direction="row" centerCenter spacing={0.5}>
            {isNarrow ? null : <Icon src={light.timer} fontSize={12} />}
            <StartCountDown room={room} variant="caption" />
          </View>
        </View>
      </View>
    </View>
  );
}
