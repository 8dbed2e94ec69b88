import { ComingNotice } from '@/components/layout/DevelopmentView';

export function GymSelection() {
  return <ComingNotice />;
}
