import { ComingNotice } from '@/components/layout/DevelopmentView';

export function BRVScoutingPage() {
  return <ComingNotice />;
}
