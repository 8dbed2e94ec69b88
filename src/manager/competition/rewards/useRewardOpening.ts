import { useState } from 'react';
import { readAgain } from '@/api/cachedReply';
import { gameApi } from '@/api/game/gameApi';
import { useGetRewards, useOpenReward } from '@/api/game/hooks';
import type { BRVReward } from '@/api/game/structures';
import { problemOf } from '../../shared/problemOf';

/** The rewards that wait, opened one at a time. */
export function useRewardOpening(page: { isFocused(): boolean; goBack(): void }) {
  const [rewards, status, reread] = useGetRewards();
  const openReward = useOpenReward();
  const [opening, setOpening] = useState<BRVReward>();
  const [problem, setProblem] = useState<string>();

  const waiting = (rewards ?? []).filter(({ reward_id }) => reward_id !== opening?.reward_id);
  /** The last one stays to be seen until it is open. */
  const shown = waiting[0] ?? opening;

  /** Tells whether it is the manager's now. Otherwise the list is read again: he may have opened it before. */
  async function open(reward: BRVReward): Promise<boolean> {
    setOpening(reward);
    const found = await problemOf(openReward({ reward_id: reward.reward_id }).unwrap());
    if (!found) return true;
    setProblem(found);
    await readAgain(gameApi.endpoints.getRewards, undefined).catch(() => undefined);
    return false;
  }

  return {
    rewards,
    status,
    reread,
    shown,
    hasMore: waiting.length > 1,
    isOpening: opening !== undefined,
    problem,
    forgetProblem: () => setProblem(undefined),
    /** Opens the reward on show, and leaves the page once none is left. */
    async moveOn() {
      if (opening) return;
      const isLast = waiting.length < 2;
      const isOpen = shown ? await open(shown) : true;
      if (isLast && isOpen && page.isFocused()) page.goBack();
      else setOpening(undefined);
    },
  };
}
