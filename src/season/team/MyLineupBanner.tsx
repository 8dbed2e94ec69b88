import { ComingNotice } from '@/components/layout/DevelopmentView';

export function MyLineupBanner() {
  return <ComingNotice />;
}
