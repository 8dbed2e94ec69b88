import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { useWindowDimensions } from 'react-native';
import type { PrizeRoom } from '@/api/game/challenges';
import { assets } from '@/assets';
import {
  Icon,
  Image,
  type PictureSource,
  PlatformView,
  readableWidth,
  rgba,
  Typography,
  View,
} from '@/components/MD';
import { serverText } from '@/i18n';
import { useAppSelector } from '@/store/hooks';
import { BackPicture } from '../../shared/BackPicture';
import { useIsNarrow } from '../../shared/useIsNarrow';
import { roomColor } from './roomColor';
import { hasEnded, isFree } from './roomRules';
import { StartCountDown } from './StartCountDown';
import { useHasBegun } from './useHasBegun';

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
  const today = useAppSelector(({ matches }) => matches.currentDay);
  return (
    <View direction="row" wrap spacing={1.5} style={{ width: 2 * width + GAP, alignSelf: 'center' }}>
      {rooms
        .filter((room) => room.type === type)
        .map((room) => (
          <RoomCard
            key={room.id}
            room={room}
            onClick={() =>
              navigation.navigate('RoomPage', { room, canSubscribe: isFree(rooms, room, today) })
            }
            isOver={hasEnded(room, today)}
          />
        ))}
    </View>
  );
}

interface RoomCardProps {
  room: PrizeRoom;
  isOver: boolean;
  onClick: () => void;
}

function RoomCard({ room, isOver, onClick }: RoomCardProps) {
  const width = useCardWidth();
  const hasBegun = useHasBegun(room);
  const { light, dark } = assets.icons;
  const name = serverText(room.name);
  return (
    <View
      clickable
      onClick={onClick}
      role="button"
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
          <Typography variant="h8" color="black" align="center" maxLines={2}>
            {name}
          </Typography>
        </View>
      </View>
      <View direction="row" justify="space-between" backgroundColor={rgba('black', 0.75)} py={0.5} px={0.75}>
        <Fact label="partecipanti" icon={light.users}>
          <Typography fontSize={11}>{room.user_count ?? 0}</Typography>
        </Fact>
        {hasBegun ? (
          <Fact label={isOver ? 'finita' : 'iniziata'} />
        ) : (
          <Fact label="inizia tra" icon={light.timer}>
            <StartCountDown room={room} variant="caption" />
          </Fact>
        )}
      </View>
    </View>
  );
}

interface FactProps {
  label: string;
  icon?: PictureSource;
  children?: ReactNode;
}

function Fact({ label, icon, children }: FactProps) {
  /** Days, hours and minutes take all the room that there is. */
  const isNarrow = useIsNarrow();
  return (
    <View centerCenter>
      <Typography fontSize={isNarrow ? 9 : 11} color="textSecondary" noWrap>
        {label}
      </Typography>
      {children ? (
        <View direction="row" centerCenter spacing={0.5}>
          {isNarrow ? null : <Icon src={icon} fontSize={12} />}
          {children}
        </View>
      ) : null}
    </View>
  );
}
