import { ComingNotice } from '@/components/layout/DevelopmentView';

export function CalendarPage() {
  return <ComingNotice />;
}
