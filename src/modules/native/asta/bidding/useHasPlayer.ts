import { hasUserBoughtPlayer } from '@/modules/shared/asta/calls/hasUserBoughtPlayer';
import { selectMyTeam } from '@/modules/shared/asta/selectors';
import { useAppSelector } from '@/store/hooks';

/** Whether the own team has already bought the player in play, where several teams may. */
export const useHasPlayer = (): boolean =>
  useAppSelector((state) =>
    hasUserBoughtPlayer(
      state.purchases.purchases,
      selectMyTeam(state)?.fantateam_id,
      state.asta.activePlayerId,
    ),
  );
