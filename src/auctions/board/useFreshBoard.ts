import { useEffect, useEffectEvent } from 'react';
import { listenToNotices } from '@/modules/shared/asta/league/listenToNotices';
import { useOnReturn } from '../useOnReturn';
import type { BoardLeague } from './list/boardLeague';

/** In ms. A phone that is put away right after a change may not tell the others. */
const WITHOUT_NOTICE = 15_000;

/**
 * Whoever comes back to the board finds who has joined and left meanwhile. Members who look at their league see at
 * once what the others do there.
 */
export function useFreshBoard(selected: BoardLeague | undefined, refresh: () => unknown) {
  const isLooking = useOnReturn(refresh);
  const readAgain = useEffectEvent(refresh);
  const isWatching = isLooking && selected !== undefined;
  // Strangers may not read a room's record.
  const { fantaleague_id, db } = (selected?.isIscritto && selected.fantaleague) || {};

  useEffect(() => {
    if (!isWatching) return;
    const timer = setInterval(() => readAgain(), WITHOUT_NOTICE);
    const endNotices = fantaleague_id && listenToNotices({ fantaleague_id, db }, () => readAgain());
    return () => {
      clearInterval(timer);
      if (endNotices) endNotices();
    };
  }, [isWatching, fantaleague_id, db]);
}
