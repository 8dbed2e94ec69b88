import { ComingNotice } from '@/components/layout/DevelopmentView';

export function Probabili() {
  return <ComingNotice />;
}
