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

/** Price, leader and countdown, above the upper edge of whatever it stands in. */
export function RaiseElement() {
  const isShown = useAppSelector(({ asta, auction }) =>
    asta.auctionState === 'assign'
      ? auction.assignment !== null
      : asta.auctionState !== null && asta.auctionState !== 'paused',
  );
  const isPaused = useAppSelector(({ asta }) => asta.asta?.auction_running === false);
  if (!isShown) return null;
  return (
    <>
      {isPaused ? <PauseMark /> : null}
      <RaiseBox />
    </>
  );
}

/** A pause lets the player in play be sold, and takes the place of the next call. */
const PauseMark = () => (
  <PlatformView pointerEvents="none" style={styles.pause}>
    <Typography fontSize={12} weight={700} noWrap>
      {translation.t('auction_paused_text')}
    </Typography>
  </PlatformView>
);

function RaiseBox() {
  const [isOpen, setIsOpen] = useState(false);
  const state = useAppSelector(({ asta }) => asta.auctionState);
  const hasActions = useAppSelector(selectIsAdministrator) && state === 'running';
  const price = useAppSelector(({ asta, auction }) =>
    asta.auctionState === 'assign' ? auction.assignment?.price : auction.auction?.price,
  );
  const leader = useAppSelector(({ asta, auction }) =>
    asta.auctionState === 'assign' ? auction.assignment?.fantateam_id : auction.auction?.fantateam_id,
  );
  const teamName = useAppSelector((root) => leader && selectTeamsById(root)[leader]?.team_name);
  const leads = useAppSelector((root) => isMine(leader, selectMyTeam(root)?.fantateam_id));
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
        <View gradient={leads ? 'success' : 'error'} style={styles.box}>
          <PlatformView style={isCounted ? styles.leader : null}>
            <PriceView price={price} />
            <Typography fontSize={11} align="center" capitalize noWrap>
              {teamName ?? translation.t('no_team_label')}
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
