import { useState } from 'react';
import { Pressable } from 'react-native';
import { PlatformView, PriceView, rgba, Typography, View } from '@/components/MD';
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
  return isShown ? <RaiseBox /> : null;
}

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
