import { ComingNotice } from '@/components/layout/DevelopmentView';

export function BRVUserPage() {
  return <ComingNotice />;
}
