import { ComingNotice } from '@/components/layout/DevelopmentView';

export function RoomPage() {
  return <ComingNotice />;
}
