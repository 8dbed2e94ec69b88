import { ComingNotice } from '@/components/layout/DevelopmentView';

export function BRVTrainingResult() {
  return <ComingNotice />;
}
