import { ComingNotice } from '@/components/layout/DevelopmentView';

export function CreateBRVTeamPage() {
  return <ComingNotice />;
}
