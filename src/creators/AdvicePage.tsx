import { ComingNotice } from '@/components/layout/DevelopmentView';

export function AdvicePage() {
  return <ComingNotice />;
}
