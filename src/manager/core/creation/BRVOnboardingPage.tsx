import { ComingNotice } from '@/components/layout/DevelopmentView';

export function BRVOnboardingPage() {
  return <ComingNotice />;
}
