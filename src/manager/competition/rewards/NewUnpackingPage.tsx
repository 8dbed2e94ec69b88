import { ComingNotice } from '@/components/layout/DevelopmentView';

export function NewUnpackingPage() {
  return <ComingNotice />;
}
