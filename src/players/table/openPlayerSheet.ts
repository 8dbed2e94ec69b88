import type { PlayerWithStats } from '@/store/records/players';
import { setPlayerModal } from '@/store/slices/appGeneral';
import { store } from '@/store/store';

/** Shows a player with what the open strategy plans for him. */
export function openPlayerSheet(
  player: PlayerWithStats,
  isMantra = store.getState().strategy.strategyType === 'mantra',
): void {
  const { strategy, playerStrategy } = store.getState().strategy;
  const { player_id } = player;
  const blankEntry = strategy ? { player_id, strategy_id: strategy.strategy_id } : undefined;
  store.dispatch(
    setPlayerModal({
      player,
      playerStrategy: playerStrategy?.[player_id] ?? blankEntry,
      credits: strategy?.credits,
      mod: strategy?.mod,
      participants: strategy?.participants,
      isMantra,
    }),
  );
}
