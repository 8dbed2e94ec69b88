import { ComingNotice } from '@/components/layout/DevelopmentView';

export function LineupView() {
  return <ComingNotice />;
}
