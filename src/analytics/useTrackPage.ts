import { useEffect, useState } from 'react';
import { trackEvent } from './trackEvent';

/** Records one view per mounted page, under the path it was first shown with. */
export function useTrackPage(page: string): void {
  const [firstPage] = useState(page);
  useEffect(() => {
    trackEvent('page_view', { page: firstPage });
  }, [firstPage]);
}
