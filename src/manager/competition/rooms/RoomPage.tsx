import { useState } from 'react';
import { useWindowDimensions } from 'react-native';
import { readAgain } from '@/api/cachedReply';
import type { PrizeRoom } from '@/api/game/challenges';
import { gameApi } from '@/api/game/gameApi';
import { useGetPrizeRooms, useJoinRoom } from '@/api/game/hooks';
import { assets } from '@/assets';
import { PageColumn } from '@/components/layout/PageColumn';
import { Button, Image, PlatformView, readableWidth, rgba, Typography, theme, View } from '@/components/MD';
import { RichText, serverText, translation } from '@/i18n';
import type { AppScreenProps } from '@/navigation';
import { useAppSelector } from '@/store/hooks';
import { ProblemDialog } from '../../shared/ProblemDialog';
import { TrainingRuleEntry } from '../../shared/TrainingRuleEntry';
import { useGameAction } from '../../shared/useGameAction';
import { BRVPrizesRoom } from './BRVPrizesRoom';
import { RoomFrame } from './RoomFrame';
import { RoomRanking } from './RoomRanking';
import { daysOf, isFree, positionsOf } from './roomRules';
import { StartCountDown } from './StartCountDown';
import { useHasBegun } from './useHasBegun';

/** One room; all of them where none is named. */
export function RoomPage({ route }: AppScreenProps<'RoomPage'>) {
  const { room, canSubscribe = true } = route.params ?? {};
  return room ? <Room opened={room} canSubscribe={canSubscribe} /> : <BRVPrizesRoom />;
}

/** Whoever has joined sees how the others do, everybody else what there is to win. */
function Room({ opened, canSubscribe }: { opened: PrizeRoom; canSubscribe: boolean }) {
  const [rooms] = useGetPrizeRooms();
  const [hasJoined, setHasJoined] = useState(false);
  const today = useAppSelector(({ matches }) => matches.currentDay);
  const room = rooms?.find(({ id }) => id === opened.id) ?? opened;
  if (hasJoined || room.is_joined) {
    // Each match day changes the ranking.
    return <RoomRanking key={today?.day} room={room} />;
  }
  return (
    <RoomRules
      room={room}
      canSubscribe={rooms ? isFree(rooms, room, today) : canSubscribe}
      onJoined={() => setHasJoined(true)}
    />
  );
}

interface RoomRulesProps {
  room: PrizeRoom;
  canSubscribe: boolean;
  onJoined: () => void;
}

function RoomRules({ room, canSubscribe, onJoined }: RoomRulesProps) {
  const width = readableWidth(useWindowDimensions().width);
  const isLate = useHasBegun(room);
  const joinRoom = useJoinRoom();
  const { run, isBusy, problem, forgetProblem } = useGameAction();
  const rule = { icon: assets.icons.light.contract, color: 'textPrimary', highlightColor: warning.focus };

  async function join() {
    const isJoined = async () => {
      const rooms = await readAgain(gameApi.endpoints.getPrizeRooms, undefined);
      return rooms.some(({ id, is_joined }) => id === room.id && is_joined === true);
    };
    if (await run(() => joinRoom({ roomId: room.id }).unwrap(), isJoined)) onJoined();
  }

  return (
    <RoomFrame room={room}>
      <PageColumn gap={16}>
        <PlatformView style={{ height: width / 2 - 16 }} />
        <Typography variant="h6" uppercase>
          {translation.t('room_rules')}
        </Typography>
        <TrainingRuleEntry {...rule} textKey="room_rules_1" />
        <TrainingRuleEntry {...rule} textKey="room_rules_2" values={{ count: room.user_count ?? 0 }} />
        <TrainingRuleEntry {...rule} textKey="room_rules_3" values={{ count: daysOf(room) }} />
        {room.prizes.map((prize) => (
          <View key={prize.position_min} direction="row" alignItems="center" spacing={1}>
            <Typography variant="h6">{positionsOf(prize)}</Typography>
            <View flex={1}>
              <Typography>
                <RichText
                  text={translation.t('room_prizes', { prize: serverText(prize.name) })}
                  tags={prizeTags}
                />
              </Typography>
            </View>
            <Image src={prize.image_url} newLibrary width={25} height={25} resizeMode="contain" />
          </View>
        ))}
        {canSubscribe && !isLate ? (
          <PlatformView style={glow}>
            <Button
              fullWidth
              color="warning"
              borderRadius={25}
              loading={isBusy}
              onClick={join}
              testID="join-room"
            >
              {translation.t('room_subscribe')}
            </Button>
          </PlatformView>
        ) : (
          <Button fullWidth variant="outlined" color="dark" borderRadius={25} disabled testID="join-room">
            {translation.t(isLate ? 'room_begun' : 'room_already_subscribed')}
          </Button>
        )}
        {isLate ? null : <StartCountDown room={room} text={translation.t('room_start_in')} variant="body1" />}
      </PageColumn>
      <ProblemDialog problem={problem} onClose={forgetProblem} />
    </RoomFrame>
  );
}

const { warning } = theme.palette;
const prizeTags = { highlight: <Typography weight={700} color={warning.focus} /> };
const glow = { borderRadius: 100, boxShadow: `0px 0px 16px 2px ${rgba(warning.main, 0.7)}` };
