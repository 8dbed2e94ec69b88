import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { assets } from '@/assets';
import { PlatformView, rgba, Typography, theme, View } from '@/components/MD';
import { translation } from '@/i18n';
import { isMine, selectIsAdministrator, selectMyTeam } from '@/modules/shared/asta/selectors';
import { auctionFindTurn } from '@/modules/shared/asta/turns/auctionFindTurn';
import { useAppSelector } from '@/store/hooks';
import { BiddingBlock } from './BiddingBlock';
import { ConfirmButtons } from './ConfirmButtons';
import { DrawPanel } from './DrawPanel';
import { type FooterControl, footerControls } from './footerControls';
import { RoomOperationProvider, useRoomOperation } from './RoomOperation';
import { TurnRow } from './TurnRow';
import { type Amount, useAmount } from './useAmount';
import { useLasting } from './useLasting';

/** In ms: the line is down for a moment whenever it opens. */
const SHORT_BREAK = 2000;

/** In ms: the administrator's phone closes a bidding within two seconds, on a good line. */
const TIME_TO_CLOSE = 4000;

/** In px, without the phone's own area below. */
const HEIGHT = 90;
const HEIGHT_WITH_TEAMS = 110;

/** What a member of the room can do now. Spectators have none. */
export function AstaFooter() {
  const { bottom } = useSafeAreaInsets();
  const amount = useAmount();
  const operation = useRoomOperation();
  const isCut = useAppSelector(({ auth }) => auth.connected !== true);
  const isLost = useLasting(isCut, SHORT_BREAK) && isCut;
  const onTurn = useAppSelector(({ asta, auction }) =>
    asta.asta?.raise_mode === 'ordered' && auction.auction
      ? auctionFindTurn(auction.auction.raise_state, auction.auction.fantateam_id)
      : null,
  );
  const controls = useControls(onTurn);
  const hasTeams = controls.includes('teams');
  return (
    <RoomOperationProvider value={operation}>
      <View
        animated
        animationStarter={hasTeams}
        animationSpeed={400}
        startHeight={bottom + HEIGHT}
        endHeight={bottom + HEIGHT_WITH_TEAMS}
        backgroundImage={assets.background.purpleBackground}
        style={styles.footer}
      >
        <PlatformView
          style={[
            styles.band,
            { paddingBottom: bottom, height: bottom + (hasTeams ? HEIGHT_WITH_TEAMS : HEIGHT) },
          ]}
        >
          <Controls controls={controls} amount={amount} onTurn={onTurn} />
          {isLost || operation.isOverdue ? <ConnectionNotice /> : null}
        </PlatformView>
      </View>
    </RoomOperationProvider>
  );
}

function useControls(onTurn: string | null): FooterControl[] {
  const state = useAppSelector(({ asta }) => asta.auctionState);
  const raise_mode = useAppSelector(({ asta }) => asta.asta?.raise_mode ?? 'free');
  const asta_mode = useAppSelector(({ asta }) => asta.asta?.asta_mode ?? 'chiamata');
  const administrator = useAppSelector(selectIsAdministrator);
  const myTeam = useAppSelector(selectMyTeam);
  const isLeftOpen = useIsLeftOpen() && !onTurn;
  return footerControls({
    state,
    raise_mode,
    asta_mode,
    administrator,
    isLeftOpen,
    onTurn: isMine(onTurn, myTeam?.fantateam_id),
  });
}

/** Whether the same bid has been settled for longer than it should take. */
function useIsLeftOpen(): boolean {
  const settled = useAppSelector(({ asta, auction }) =>
    asta.auctionState === 'checking' ? (auction.auction?.last_bid_time ?? null) : null,
  );
  return useLasting(settled, TIME_TO_CLOSE) && settled !== null;
}

interface ControlsProps {
  controls: readonly FooterControl[];
  amount: Amount;
  onTurn: string | null;
}

function Controls({ controls, amount, onTurn }: ControlsProps) {
  switch (controls[0]) {
    case 'reopen':
      return <ConfirmButtons />;
    case 'waitingText':
      return <Typography align="center">{translation.t('wait_admin_confirmation_text')}</Typography>;
    case 'draw':
      return <DrawPanel />;
    case 'amount':
      return <BiddingBlock controls={controls} amount={amount} />;
    default:
      return <TurnRow controls={controls} onTurn={onTurn} />;
  }
}

/** Lies over the controls, which keep what was typed. */
function ConnectionNotice() {
  return (
    <PlatformView style={styles.notice}>
      <Typography role="alert" align="center">
        {translation.t('connection_issues_text')}
      </Typography>
    </PlatformView>
  );
}

const styles = {
  footer: { borderTopWidth: 0.5, borderColor: 'white', overflow: 'hidden' },
  /** The picture is too bright for small letters. */
  band: {
    justifyContent: 'center',
    paddingHorizontal: 8,
    backgroundColor: rgba(theme.palette.background.strong, 0.6),
  },
  notice: {
    position: 'absolute',
    inset: 0,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: theme.palette.background.primary,
  },
} as const;
