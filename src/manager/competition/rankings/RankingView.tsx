import { ComingNotice } from '@/components/layout/DevelopmentView';

export function RankingView() {
  return <ComingNotice />;
}
