import { ComingNotice } from '@/components/layout/DevelopmentView';

export function BadgeSelectorPage() {
  return <ComingNotice />;
}
