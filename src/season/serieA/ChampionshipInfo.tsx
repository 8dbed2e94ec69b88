import { ComingNotice } from '@/components/layout/DevelopmentView';

export function ChampionshipInfo() {
  return <ComingNotice />;
}
