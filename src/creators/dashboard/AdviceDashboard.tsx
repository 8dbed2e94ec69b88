import { LoadFailure } from '@/components/layout/LoadFailure';
import { LazyLoading } from '@/components/MD';
import { AdviceBoard, type AdviceBoardProps } from './AdviceBoard';
import { useAdvice } from './useAdvice';

/** What was asked and answered for a match day, once it is known. */
export function AdviceDashboard(props: Omit<AdviceBoardProps, 'advice'>) {
  const { advice, retry } = useAdvice(props.user, props.day);
  if (retry) return <LoadFailure onRetry={retry} />;
  return (
    <LazyLoading ready={Boolean(advice)} loading="circular" flex1>
      {advice ? <AdviceBoard {...props} advice={advice} /> : null}
    </LazyLoading>
  );
}
