import { ComingNotice } from '@/components/layout/DevelopmentView';

export function MatchTimelinePage() {
  return <ComingNotice />;
}
