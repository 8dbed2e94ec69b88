import { ComingNotice } from '@/components/layout/DevelopmentView';

export function BrivoloManagerPage() {
  return <ComingNotice />;
}
