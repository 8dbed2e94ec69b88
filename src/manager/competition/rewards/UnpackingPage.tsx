import { ComingNotice } from '@/components/layout/DevelopmentView';

export function UnpackingPage() {
  return <ComingNotice />;
}
