import { ComingNotice } from '@/components/layout/DevelopmentView';

export function MatchDayView() {
  return <ComingNotice />;
}
