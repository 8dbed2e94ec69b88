import { ComingNotice } from '@/components/layout/DevelopmentView';

export function QuestPage() {
  return <ComingNotice />;
}
