import { ComingNotice } from '@/components/layout/DevelopmentView';

export function BRVPrizesRoom() {
  return <ComingNotice />;
}
