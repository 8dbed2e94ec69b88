import { ComingNotice } from '@/components/layout/DevelopmentView';

export function SerieAPage() {
  return <ComingNotice />;
}
