import { ComingNotice } from '@/components/layout/DevelopmentView';

export function OptimizePage() {
  return <ComingNotice />;
}
