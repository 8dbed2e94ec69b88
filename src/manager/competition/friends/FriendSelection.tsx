import { ComingNotice } from '@/components/layout/DevelopmentView';

export function FriendSelection() {
  return <ComingNotice />;
}
