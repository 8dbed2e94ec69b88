import { ComingNotice } from '@/components/layout/DevelopmentView';

export function DayRecap() {
  return <ComingNotice />;
}
