import { ComingNotice } from '@/components/layout/DevelopmentView';

export function TeamsPage() {
  return <ComingNotice />;
}
