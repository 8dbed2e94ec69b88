import { useState } from 'react';
import { readAgain } from '@/api/cachedReply';
import { gameApi } from '@/api/game/gameApi';
import { useGetRewards, useOpenReward } from '@/api/game/hooks';
import type { BRVReward } from '@/api/game/structures';
import { useGameAction } from '../../shared/useGameAction';

const readRewards = () => readAgain(gameApi.endpoints.getRewards, undefined);

/** The rewards that wait, opened one at a time. `onEnd` follows the last one. */
export function useRewardOpening(onEnd: () => void) {
  const [rewards, status, reread] = useGetRewards();
  const openReward = useOpenReward();
  const { run, problem, forgetProblem } = useGameAction();
  const [opening, setOpening] = useState<BRVReward>();

  const waiting = (rewards ?? []).filter(({ reward_id }) => reward_id !== opening?.reward_id);
  /** The last one stays to be seen until it is open. */
  const shown = waiting[0] ?? opening;

  /** Tells whether it is the manager's now. Otherwise the list is read again: he may have opened it before. */
  async function open(reward: BRVReward): Promise<boolean> {
    const { reward_id } = reward;
    setOpening(reward);
    const isOpen = await run(
      () => openReward({ reward_id }).unwrap(),
      async () => (await readRewards()).every((other) => other.reward_id !== reward_id),
    );
    if (!isOpen) await readRewards().catch(() => undefined);
    return isOpen;
  }

  return {
    rewards,
    status,
    reread,
    shown,
    hasMore: waiting.length > 1,
    isOpening: opening !== undefined,
    problem,
    forgetProblem,
    /** Opens the reward on show. */
    async moveOn() {
      if (opening) return;
      const isLast = waiting.length < 2;
      const isOpen = shown ? await open(shown) : true;
      if (isLast && isOpen) onEnd();
      else setOpening(undefined);
    },
  };
}
