import { ComingNotice } from '@/components/layout/DevelopmentView';

export function MedalsPage() {
  return <ComingNotice />;
}
