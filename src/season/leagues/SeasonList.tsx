import { ComingNotice } from '@/components/layout/DevelopmentView';

export function SeasonList() {
  return <ComingNotice />;
}
