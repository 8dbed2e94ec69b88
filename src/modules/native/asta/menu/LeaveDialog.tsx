import { useNavigation } from '@react-navigation/native';
import { useUnjoinFantaleague } from '@/api/main/hooks';
import { Dialog } from '@/components/MD';
import { translation } from '@/i18n';
import { useAppSelector } from '@/store/hooks';
import { useRoom } from '../RoomContext';
import type { MenuDialogProps } from './menuEntries';

/** The room closes with its page, once the league has let the person go. */
export function LeaveDialog({ onClose }: MenuDialogProps) {
  const fantaleague_id = useAppSelector(({ asta }) => asta.asta?.fantaleague_id) ?? '';
  const leave = useUnjoinFantaleague();
  const { line } = useRoom();
  const { goBack } = useNavigation();
  return (
    <Dialog
      open
      onClose={onClose}
      title={translation.t('remove_auction_label')}
      text={translation.t('confirm_auction_deletion_text')}
      minWidth={300}
      actionClick={async () => {
        await leave({ fantaleague_id })
          .unwrap()
          .catch((error) => {
            // It may have been done although the answer got lost: then the league is closed to this person.
            line.updateAuctionLastUpdate();
            throw error;
          });
        onClose();
        goBack();
      }}
      testID="leave-auction"
    />
  );
}
