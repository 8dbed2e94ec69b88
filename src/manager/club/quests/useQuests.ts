import { useEffect } from 'react';
import { readAgain } from '@/api/cachedReply';
import type { BRVUserQuest } from '@/api/game/challenges';
import { gameApi } from '@/api/game/gameApi';
import { useGetQuests, useRedeemQuest, useReplaceQuest } from '@/api/game/hooks';
import { agreed } from '@/api/game/refusal';
import { serverNow } from '@/platform/clock';
import { useNow } from '@/platform/useNow';
import { waitUntil } from '@/platform/waitUntil';
import { changesOf, nextReplacement } from './questRules';

/** Another phone may have redeemed something, and quests go on while the page is closed. */
const fresh = { refetchOnMountOrArgChange: true, refetchOnFocus: true };
/** In ms: so long before another replacement becomes possible the list is read again. */
const HEAD_START = 1000;

const nothing: readonly BRVUserQuest[] = [];

/** The manager's quests, at a time that moves on whenever that changes something on the page. */
export function useQuests() {
  const [quests, status, reread] = useGetQuests(fresh);
  const now = useNow(...changesOf(quests ?? nothing));
  const next = nextReplacement(quests ?? nothing, now);

  useEffect(() => {
    if (next === undefined || next - HEAD_START <= serverNow()) return;
    return waitUntil(next - HEAD_START, () => void reread());
  }, [next, reread]);

  return { quests, hasFailed: !quests && status === 'rejected', reread, now, next };
}

/** Both fail with the game's reason when it refuses. */
export function useQuestActions() {
  const redeemQuest = useRedeemQuest();
  const replaceQuest = useReplaceQuest();
  return {
    async redeem(quest: BRVUserQuest) {
      const request = redeemQuest({ quest_id: quest.brv_quest.id, level: quest.level });
      await agreed(request.unwrap(), async () =>
        (await readRecords(quest)).some(({ redeemed_at }) => redeemed_at),
      );
      readAgain(gameApi.endpoints.getRewards, undefined).catch(() => undefined);
    },
    async replace(quest: BRVUserQuest) {
      const request = replaceQuest({ quest_id: quest.quest_id, level: quest.level });
      await agreed(request.unwrap(), async () =>
        (await readRecords(quest)).every(({ replaced_at }) => replaced_at),
      );
    },
  };
}

/** A quest that was replaced may come back later. */
async function readRecords({ quest_id, level }: BRVUserQuest): Promise<BRVUserQuest[]> {
  const quests = await readAgain(gameApi.endpoints.getUserQuests, undefined);
  return quests.filter((one) => one.quest_id === quest_id && one.level === level);
}
