import { useGetAllPlayerInterests } from '@/api/serverless/hooks';
import { useAppSelector } from '@/store/hooks';
import type { PlayerStrategy } from '@/store/records/strategies';
import { isOwnStrategyOpen } from '@/strategy/editOwnStrategy';
import { savePlayerStrategy } from '@/strategy/savePlayerStrategy';
import { saveInterest } from '../../news/saveInterest';

/** What the person wants with a player. The cached list shows each change at once and takes a failed one back. */
export function usePlayerInterest(player_id: string, entry?: PlayerStrategy) {
  const [interests, , refetch] = useGetAllPlayerInterests();
  const interest = interests?.find((known) => known.player_id === player_id);
  const isFollowed = Boolean(interest?.follow);
  const isOwnStrategy = useAppSelector(isOwnStrategyOpen);
  // The planner's table stars him for either mark. One in a creator's strategy is not the person's to take away.
  const isMarked = isOwnStrategy && Boolean(entry?.target);
  const isTarget = isMarked || Boolean(interest?.target);

  async function save(wish: Parameters<typeof saveInterest>[0]) {
    await saveInterest(wish);
    // Without a list there was nothing in which the change could show.
    if (!interests) refetch();
  }
  return {
    isFollowed,
    isTarget,
    toggleFollow: () => save({ player_id, follow: !isFollowed }),
    toggleTarget() {
      save({ player_id, target: !isTarget });
      if (isMarked && entry) {
        savePlayerStrategy({ player_id, strategy_id: entry.strategy_id, target: false });
      }
    },
  };
}
