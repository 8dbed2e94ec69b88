import { ComingNotice } from '@/components/layout/DevelopmentView';

export function ManagerialChoice() {
  return <ComingNotice />;
}
