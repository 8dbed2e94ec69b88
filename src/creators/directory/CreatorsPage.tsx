import { ComingNotice } from '@/components/layout/DevelopmentView';

export function CreatorsPage() {
  return <ComingNotice />;
}
