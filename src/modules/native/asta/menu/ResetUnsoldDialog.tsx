import { Dialog } from '@/components/MD';
import { translation } from '@/i18n';
import { useRoom } from '../RoomContext';
import type { MenuDialogProps } from './menuEntries';

export function ResetUnsoldDialog({ onClose }: MenuDialogProps) {
  const room = useRoom();
  return (
    <Dialog
      open
      onClose={onClose}
      title={translation.t('remove_unbought_players')}
      text={translation.t('confirm_removal_text')}
      minWidth="sm"
      actionClick={async () => {
        if (!(await room.onRemoveNotPurchasedPlayers()))
          throw new Error('The room has kept its unsold players');
        onClose();
      }}
      testID="reset-unsold"
    />
  );
}
