import { ComingNotice } from '@/components/layout/DevelopmentView';

export function TransferView() {
  return <ComingNotice />;
}
