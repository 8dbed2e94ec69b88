import { useEffect } from 'react';
import { lookForGone } from './strategies/readStrategy';
import { rereadFollowedStrategy } from './strategies/useOwnStrategies';

/** For whoever fails to read something of the open strategy, each time that it fails. */
export function useGoneStrategy(hasFailed: boolean) {
  useEffect(() => {
    if (!hasFailed) return;
    lookForGone();
    rereadFollowedStrategy();
  }, [hasFailed]);
}
