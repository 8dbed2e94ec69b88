import { ComingNotice } from '@/components/layout/DevelopmentView';

export function LiveMatchPage() {
  return <ComingNotice />;
}
