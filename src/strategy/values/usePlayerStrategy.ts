import { useEffect } from 'react';
import { useGetPlayerStrategyFilterByPlayer } from '@/api/main/hooks';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { setPlayerStrategy } from '@/store/slices/strategy';
import { useGoneStrategy } from '../useGoneStrategy';

/** Keeps what the open strategy plans for each player at hand for every screen. */
export function usePlayerStrategy() {
  const dispatch = useAppDispatch();
  const strategy_id = useAppSelector(({ strategy }) => strategy.strategy?.strategy_id) ?? '';
  const [playerStrategy, status] = useGetPlayerStrategyFilterByPlayer(
    { strategy_id },
    { skip: !strategy_id },
  );
  useGoneStrategy(status === 'rejected');
  const isEmpty = useAppSelector(({ strategy }) => !strategy.playerStrategy);
  // biome-ignore lint/correctness/useExhaustiveDependencies: another strategy may have been open for a moment
  useEffect(() => {
    if (playerStrategy) dispatch(setPlayerStrategy(playerStrategy));
  }, [dispatch, playerStrategy, isEmpty]);
}
