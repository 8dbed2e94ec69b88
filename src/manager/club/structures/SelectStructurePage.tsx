import { ComingNotice } from '@/components/layout/DevelopmentView';

export function SelectStructurePage() {
  return <ComingNotice />;
}
