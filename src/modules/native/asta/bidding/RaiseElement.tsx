import { useState } from 'react';
import { Pressable } from 'react-native';
import { PlatformView, PriceView, rgba, Typography, theme, View } from '@/components/MD';
import { translation } from '@/i18n';
import {
  isMine,
  selectIsAdministrator,
  selectMyTeam,
  selectTeamsById,
} from '@/modules/shared/asta/selectors';
import { useAppSelector } from '@/store/hooks';
import { Counter } from './Counter';
import { QuickActions } from './QuickActions';
import { RoomNews } from './RoomNews';

/** Price, leader and countdown, above the upper edge of whatever it stands in. */
export function RaiseElement() {
  const isShown = useAppSelector(({ asta, auction }) =>
    asta.auctionState === 'assign'
      ? auction.assignment !== null
      : asta.auctionState !== null && asta.auctionState !== 'paused',
  );
  const isPaused = useAppSelector(({ asta }) => asta.asta?.auction_running === false);
  const bid = usePresentBid();
  return (
    <>
      <RoomNews bid={isShown ? bid : null} />
      {isShown && isPaused ? <PauseMark /> : null}
      {isShown ? <RaiseBox {...bid} /> : null}
    </>
  );
}

interface Bid {
  price: number;
  teamName: string;
  /** Whether it is the own team's. */
  isOwn: boolean;
}

function usePresentBid(): Bid {
  const record = useAppSelector(({ asta, auction }) =>
    asta.auctionState === 'assign' ? auction.assignment : auction.auction,
  );
  const myTeam = useAppSelector(selectMyTeam);
  const leader = useAppSelector((state) => selectTeamsById(state)[record?.fantateam_id ?? '']);
  return {
    price: record?.price ?? 0,
    teamName: leader?.team_name ?? translation.t('no_team_label'),
    isOwn: isMine(leader?.fantateam_id, myTeam?.fantateam_id),
  };
}

/** The player in play is still sold: a pause holds up the next call. */
const PauseMark = () => (
  <PlatformView pointerEvents="none" style={styles.pause}>
    <Typography fontSize={12} weight={700} noWrap>
      {translation.t('auction_paused_text')}
    </Typography>
  </PlatformView>
);

function RaiseBox({ price, teamName, isOwn }: Bid) {
  const [isOpen, setIsOpen] = useState(false);
  const state = useAppSelector(({ asta }) => asta.auctionState);
  const hasActions = useAppSelector(selectIsAdministrator) && state === 'running';
  const isCounted = state === 'running' || state === 'checking' || state === 'assign';
  return (
    <>
      <Pressable
        testID="asta-raise-box"
        disabled={!hasActions}
        onPress={() => setIsOpen(true)}
        role={hasActions ? 'button' : 'summary'}
        style={styles.place}
      >
        <View gradient={isOwn ? 'success' : 'error'} style={styles.box}>
          <PlatformView style={isCounted ? styles.leader : null}>
            <PriceView price={price} />
            <Typography fontSize={11} align="center" capitalize noWrap>
              {teamName}
            </Typography>
          </PlatformView>
          {isCounted ? <Counter /> : null}
        </View>
      </Pressable>
      <QuickActions open={isOpen} onClose={() => setIsOpen(false)} />
    </>
  );
}

const styles = {
  place: { position: 'absolute', top: -60, right: 5 },
  pause: {
    position: 'absolute',
    top: -34,
    left: 5,
    paddingHorizontal: 10,
    paddingVertical: 5,
    borderRadius: 14,
    backgroundColor: theme.palette.warning.gradient,
  },
  box: {
    width: 160,
    height: 55,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-evenly',
    borderRadius: 3,
    borderWidth: 3,
    borderColor: rgba('white', 0.4),
  },
  leader: { flex: 1, alignItems: 'center' },
} as const;
