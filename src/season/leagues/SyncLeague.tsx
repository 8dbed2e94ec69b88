import { ComingNotice } from '@/components/layout/DevelopmentView';

export function SyncLeague() {
  return <ComingNotice />;
}
