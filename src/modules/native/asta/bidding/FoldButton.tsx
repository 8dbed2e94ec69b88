import { translation } from '@/i18n';
import { selectMyTeam } from '@/modules/shared/asta/selectors';
import { useAppSelector } from '@/store/hooks';
import { useRoom } from '../RoomContext';
import { TURN_BUTTON } from './biddingWidths';
import { RoomButton } from './RoomButton';
import type { Amount } from './useAmount';
import { useHasPlayer } from './useHasPlayer';
import { useMyMaxOffer } from './useMaxAmount';

export function FoldButton({ amount }: { amount: Amount }) {
  const room = useRoom();
  const max = useMyMaxOffer();
  const hasHim = useHasPlayer();
  const myTeam = useAppSelector(selectMyTeam);
  const isRunning = useAppSelector(({ asta }) => Boolean(asta.activePlayerId && asta.asta?.auction_running));

  const isBidPossible = max > 0 && amount.value <= max;
  return (
    <RoomButton
      control="fold"
      color="light"
      disabled={!isRunning || !isBidPossible || hasHim}
      onPress={() => (myTeam ? room.foldOffer(myTeam.fantateam_id) : null)}
      width={TURN_BUTTON}
    >
      {translation.t('fold_label')}
    </RoomButton>
  );
}
