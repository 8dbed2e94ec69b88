import { ComingNotice } from '@/components/layout/DevelopmentView';

export function StructuresPage() {
  return <ComingNotice />;
}
