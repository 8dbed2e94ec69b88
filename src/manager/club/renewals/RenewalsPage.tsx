import { ComingNotice } from '@/components/layout/DevelopmentView';

export function RenewalsPage() {
  return <ComingNotice />;
}
