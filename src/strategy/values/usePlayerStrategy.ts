import { useEffect } from 'react';
import { useGetPlayerStrategyFilterByPlayer } from '@/api/main/hooks';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { setPlayerStrategy } from '@/store/slices/strategy';
import { useGoneStrategy } from '../useGoneStrategy';

/** Keeps what the open strategy plans for each player at hand for every screen. */
export function usePlayerStrategy() {
  const dispatch = useAppDispatch();
  const strategy_id = useAppSelector(({ strategy }) => strategy.strategy?.strategy_id) ?? '';
  const kept = useAppSelector(({ strategy }) => strategy.playerStrategy);
  const [entries, status] = useGetPlayerStrategyFilterByPlayer({ strategy_id }, { skip: !strategy_id });
  useGoneStrategy(status === 'rejected');
  // Until they are loaded, those that the device has kept since the last start stay.
  useEffect(() => {
    if (entries && entries !== kept) dispatch(setPlayerStrategy(entries));
  }, [dispatch, entries, kept]);
}
