import { ComingNotice } from '@/components/layout/DevelopmentView';

export function AllCreatorsPage() {
  return <ComingNotice />;
}
