import { Icon, IconButton } from '@/components/MD';
import { translation } from '@/i18n';
import { useAppSelector } from '@/store/hooks';
import { useRoom } from '../RoomContext';
import { NewControl } from './NewControl';
import { RoomButton } from './RoomButton';
import { useFooterOperation } from './RoomOperation';

/** Gives the chosen player away without a bidding. */
export function AssignButton({ amount }: { amount: number }) {
  const room = useRoom();
  const canStart = useAppSelector(({ asta, auction }) => asta.activePlayerId && !auction.auction?.player_id);
  return (
    <RoomButton
      control="assign"
      color="secondary"
      disabled={!canStart}
      onPress={() => room.onAssignPress(amount)}
    >
      {translation.t('assign_btn')}
    </RoomButton>
  );
}

export function ConfirmAssignmentButton({ amount }: { amount: number }) {
  const room = useRoom();
  return (
    <RoomButton control="confirmAssignment" color="info" onPress={() => room.handleAssign(amount)}>
      {translation.t('confirm_dialog_action_btn')}
    </RoomButton>
  );
}

export function CancelAssignmentButton() {
  const room = useRoom();
  const { start } = useFooterOperation();
  return (
    <NewControl isFinal>
      <IconButton
        testID="asta-cancelAssignment"
        aria-label={translation.t('cancel_dialog_action_btn')}
        onClick={() => start('cancelAssignment', room.cancelAssignment)}
        style={{ width: 40, height: 40 }}
      >
        <Icon name="close" fontSize={20} />
      </IconButton>
    </NewControl>
  );
}
