import { ComingNotice } from '@/components/layout/DevelopmentView';

export function CreateAdviceDialog() {
  return <ComingNotice />;
}
