import { ComingNotice } from '@/components/layout/DevelopmentView';

export function CreatorPage() {
  return <ComingNotice />;
}
