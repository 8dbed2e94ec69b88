import { ComingNotice } from '@/components/layout/DevelopmentView';

export function BRVManagerialChoicesPage() {
  return <ComingNotice />;
}
