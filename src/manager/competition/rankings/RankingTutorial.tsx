import { ComingNotice } from '@/components/layout/DevelopmentView';

export function RankingTutorial() {
  return <ComingNotice />;
}
