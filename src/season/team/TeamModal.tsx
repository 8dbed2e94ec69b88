import { ComingNotice } from '@/components/layout/DevelopmentView';

export function TeamModal() {
  return <ComingNotice />;
}
