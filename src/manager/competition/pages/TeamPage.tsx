import { ComingNotice } from '@/components/layout/DevelopmentView';

export function TeamPage() {
  return <ComingNotice />;
}
