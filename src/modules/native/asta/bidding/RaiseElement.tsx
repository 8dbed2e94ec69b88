import { useState } from 'react';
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
  const administrator = useAppSelector(selectIsAdministrator);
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
      <View
        testID="asta-raise-box"
        clickable={administrator && state === 'running'}
        onClick={() => setIsOpen(true)}
        accessibilityRole={administrator ? 'button' : undefined}
        gradient={leads ? 'success' : 'error'}
        style={styles.box}
      >
        <PlatformView style={styles.row}>
          <PlatformView style={isCounted ? styles.column : null}>
            <PriceView price={price} />
            <Typography fontSize={11} align="center" capitalize noWrap>
              {teamName ?? translation.t('no_team_label')}
            </Typography>
          </PlatformView>
          {isCounted ? (
            <PlatformView style={styles.column}>
              <Counter />
            </PlatformView>
          ) : null}
        </PlatformView>
      </View>
      <QuickActions open={isOpen} onClose={() => setIsOpen(false)} />
    </>
  );
}

const styles = {
  box: {
    position: 'absolute',
    top: -60,
    right: 5,
    width: 160,
    height: 55,
    borderRadius: 3,
    borderWidth: 3,
    borderColor: rgba('white', 0.4),
    justifyContent: 'center',
  },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-evenly' },
  column: { width: 65, alignItems: 'center' },
} as const;
