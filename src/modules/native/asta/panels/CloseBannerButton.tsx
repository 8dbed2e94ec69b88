import { Icon, IconButton } from '@/components/MD';
import { translation } from '@/i18n';
import { selectIsAdministrator } from '@/modules/shared/asta/selectors';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { setActivePlayerId, setAuctionState } from '@/store/slices/asta';
import { useRoom } from '../RoomContext';

/** Gives up the choice of a player, or the assignment that the administrator has begun. In play he stays. */
export function CloseBannerButton() {
  const room = useRoom();
  const dispatch = useAppDispatch();
  const isConnected = useAppSelector(({ auth }) => auth.connected);
  const state = useAppSelector(({ asta }) => asta.auctionState);
  const isAdministrator = useAppSelector(selectIsAdministrator);
  const isAssigning = state === 'assign';
  if (!isConnected || !(isAssigning ? isAdministrator : state === 'paused')) return null;

  function close() {
    if (isAssigning) {
      room.cancelAssignment();
      return;
    }
    dispatch(setAuctionState({ auctionState: 'paused' }));
    dispatch(setActivePlayerId(null));
  }
  return (
    <IconButton
      aria-label={translation.t('close_button')}
      onClick={close}
      style={styles.button}
      testID="close-banner"
    >
      <Icon name="close" fontSize={16} />
    </IconButton>
  );
}

const styles = { button: { width: 25, height: 25 } };
