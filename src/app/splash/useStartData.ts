import type { QueryStatus } from '@reduxjs/toolkit/query';
import { useEffect, useState } from 'react';
import { useGetExperts, useGetFantaLeaguesFilterByFantaleague } from '@/api/main/hooks';
import { isCurrentSeasonLoaded } from '@/players/loading/serieAPlayers';
import { useAppSelector } from '@/store/hooks';
import { plannedStrategies } from '@/store/plannedStrategies';
import { selectStrategy } from '@/store/selectStrategy';
import { store } from '@/store/store';
import { useOwnStrategies } from '@/strategy/strategies/useOwnStrategies';

/** For what neither comes nor fails: the home can do without, and goes on asking. In ms. */
const LONGEST_WAIT = 15_000;

/**
 * Loads what the home stands on, and tells when nothing of it is left to wait for. Only the first start waits for the
 * players: later their file is on the device, and they are built of it while the home is shown.
 */
export function useStartData(isSignedIn: boolean): boolean {
  const options = { skip: !isSignedIn };
  const [strategies, strategiesStatus] = useOwnStrategies(options);
  const [, expertsStatus] = useGetExperts(undefined, options);
  const [, leaguesStatus] = useGetFantaLeaguesFilterByFantaleague(options);
  const [isFirstStart] = useState(() => !store.getState().persisted.playerLastUpdate);
  const hasPlayers = useAppSelector(isCurrentSeasonLoaded) || !isFirstStart;
  const hasWaited = useHasWaited(isSignedIn);

  useEffect(() => {
    const [latest] = plannedStrategies(strategies ?? []);
    if (latest && !store.getState().strategy.strategy) selectStrategy(latest);
  }, [strategies]);

  return hasWaited || (hasPlayers && [strategiesStatus, expertsStatus, leaguesStatus].every(isOver));
}

const isOver = (status: QueryStatus) => status === 'fulfilled' || status === 'rejected';

function useHasWaited(isWaiting: boolean): boolean {
  const [hasWaited, setHasWaited] = useState(false);
  useEffect(() => {
    if (!isWaiting) return;
    const timer = setTimeout(() => setHasWaited(true), LONGEST_WAIT);
    return () => clearTimeout(timer);
  }, [isWaiting]);
  return hasWaited;
}
