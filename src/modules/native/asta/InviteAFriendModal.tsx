import { Dialog } from '@/components/MD';
import { translation } from '@/i18n';
import { CopyToClipboard } from './CopyToClipboard';

interface InviteAFriendProps {
  invitationId: string;
  onClose: () => void;
}

/** Gives whoever runs an auction the link that lets his friends into it. */
export const InviteAFriendModal = ({ invitationId, onClose }: InviteAFriendProps) => (
  <Dialog
    open
    onClose={onClose}
    title={translation.t('invite_auction_participants')}
    subTitle={translation.t('invite_friends_to_auction_text')}
    noActions
    testID="invite-friends"
  >
    <CopyToClipboard invitationId={invitationId} />
  </Dialog>
);
