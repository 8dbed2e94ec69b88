import { ComingNotice } from '@/components/layout/DevelopmentView';

export function NewBrivoloManagerPage() {
  return <ComingNotice />;
}
