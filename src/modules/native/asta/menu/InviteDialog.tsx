import { useAppSelector } from '@/store/hooks';
import { InviteAFriendModal } from '../InviteAFriendModal';
import type { MenuDialogProps } from './menuEntries';

export function InviteDialog({ onClose }: MenuDialogProps) {
  const invitationId = useAppSelector(({ asta }) => asta.asta?.invitation_id);
  return invitationId ? <InviteAFriendModal invitationId={invitationId} onClose={onClose} /> : null;
}
