import type { PlayerWithStats } from '@/store/records/players';
import type { PlayerSheetRequest } from '@/store/records/requests';
import { setPlayerModal } from '@/store/slices/appGeneral';
import { store } from '@/store/store';

/** Shows a player with what the open strategy plans for him, or with the plan and the credits that are given. */
export function openPlayerSheet(
  player: PlayerWithStats,
  isMantra = store.getState().strategy.strategyType === 'mantra',
  given: Partial<Pick<PlayerSheetRequest, 'credits' | 'playerStrategy' | 'show'>> = {},
): void {
  const { strategy, playerStrategy } = store.getState().strategy;
  const { player_id } = player;
  const blankEntry = strategy ? { player_id, strategy_id: strategy.strategy_id } : undefined;
  store.dispatch(
    setPlayerModal({
      player,
      playerStrategy: given.playerStrategy ?? playerStrategy?.[player_id] ?? blankEntry,
      credits: given.credits ?? strategy?.credits,
      mod: strategy?.mod,
      participants: strategy?.participants,
      isMantra,
      show: given.show,
    }),
  );
}
