import { ComingNotice } from '@/components/layout/DevelopmentView';

export function TrainingView() {
  return <ComingNotice />;
}
