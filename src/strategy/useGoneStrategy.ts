import { useEffect } from 'react';
import { lookForGone } from './strategies/readStrategy';

/** For whoever fails to read something of the open strategy, each time that it fails. */
export function useGoneStrategy(hasFailed: boolean) {
  useEffect(() => {
    if (hasFailed) lookForGone();
  }, [hasFailed]);
}
