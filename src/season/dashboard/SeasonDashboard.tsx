import { ComingNotice } from '@/components/layout/DevelopmentView';

export function SeasonDashboard() {
  return <ComingNotice />;
}
