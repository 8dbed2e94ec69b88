import { ComingNotice } from '@/components/layout/DevelopmentView';

export function ProbabiliPage() {
  return <ComingNotice />;
}
