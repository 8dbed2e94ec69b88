import { ComingNotice } from '@/components/layout/DevelopmentView';

export function FriendPage() {
  return <ComingNotice />;
}
