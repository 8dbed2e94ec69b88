import { useGetPrivateDocs, useGetPublicVideoForCreator } from '@/api/main/hooks';
import { LoadFailure } from '@/components/layout/LoadFailure';
import { CircularProgress, LazyLoading, View } from '@/components/MD';

/** Shorter loads show no spinner. In ms. */
const UNNOTICED = 300;

/** Stands for the parts of a creator's page that are still to come, or could not be had. */
export function AwaitedContent({ creator_id }: { creator_id: string }) {
  const replies = [
    useGetPrivateDocs({ creator_id, type: 'video' }),
    useGetPrivateDocs({ creator_id, type: 'file' }),
    useGetPublicVideoForCreator({ creator_id }),
  ];
  const missing = replies.filter(([content]) => !content);
  if (missing.length === 0) return null;
  if (missing.every(([, status]) => status === 'rejected')) {
    return <LoadFailure onRetry={() => Promise.all(missing.map(([, , ask]) => ask()))} />;
  }
  return (
    <LazyLoading ready delay={UNNOTICED}>
      <View centerCenter py={2}>
        <CircularProgress />
      </View>
    </LazyLoading>
  );
}
