import { ComingNotice } from '@/components/layout/DevelopmentView';

export function ChooseCreatorPage() {
  return <ComingNotice />;
}
