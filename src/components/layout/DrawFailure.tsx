import { translation } from '@/i18n';
import { LoadFailure } from './LoadFailure';
import { rereadQueries } from './rereadQueries';

/** In place of what could not be drawn. The replies behind it may be the reason, so they are had anew first. */
export function DrawFailure({ onRetry }: { onRetry: () => void }) {
  async function retry() {
    await rereadQueries();
    onRetry();
  }
  return <LoadFailure text={translation.t('broken_text')} onRetry={retry} />;
}
