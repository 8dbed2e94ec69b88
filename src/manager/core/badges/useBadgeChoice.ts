/*
 * Shows a newly chosen badge before the server has confirmed it, and takes it back if the change
 * does not go through. `wanted` covers the selection found in the loaded list, while `latest`
 * tells a waiting send that a newer choice has replaced it.
 */
import { useRef, useState } from 'react';
import { readAgain } from '@/api/cachedReply';
import { gameApi } from '@/api/game/gameApi';
import { useUpdateBrvInfo } from '@/api/game/hooks';
import { agreed } from '@/api/game/refusal';
import type { BadgeOnOffer } from '@/api/game/structures';
import { orTell } from '@/components/MD';
import { createTurns } from '@/platform/turns';

export const isPlaceholder = ({ item_id, badge_id }: BadgeOnOffer) =>
  !item_id || item_id === 'unknown' || badge_id === 'unknown';

/**
 * Lives outside the hook, so the queue is shared by all its users and outlasts a page that is
 * closed and opened again.
 */
const inTurn = createTurns();

const selectedIn = (badges: readonly BadgeOnOffer[]) =>
  badges.find(({ itemUsers }) => itemUsers?.[0]?.selected);

/** The badge in use, which changes at once. Choices are sent one after the other, so that the last one counts. */
export function useBadgeChoice(badges: readonly BadgeOnOffer[]) {
  const update = useUpdateBrvInfo();
  const [wanted, setWanted] = useState<BadgeOnOffer>();
  const latest = useRef<BadgeOnOffer>(undefined);
  const chosen = wanted ?? selectedIn(badges);

  async function choose(badge: BadgeOnOffer) {
    const badge_id = badge.item_id;
    if (isPlaceholder(badge) || badge_id === chosen?.item_id) return;
    setWanted(badge);
    // A ref, because a send that waits its turn must see the newest choice, not the state of the
    // render that it was made in.
    latest.current = badge;
    const isReplaced = () => latest.current !== badge;
    // Compares a fresh reading of the list, not the `badges` of this render, which may date from
    // before the update.
    const isInUse = async () =>
      selectedIn(await readAgain(gameApi.endpoints.getUnlockedBadges, undefined))?.item_id === badge_id;
    // A replaced choice counts as done without a request: if A, B and C are pressed while A is
    // being sent, B is skipped and C follows.
    const send = async () => isReplaced() || agreed(update({ badge_id }).unwrap(), isInUse);
    // Nobody misses a badge that he no longer wants.
    const isDone = await orTell(inTurn('badge', send), isReplaced);
    // Withdraws this badge alone; a newer choice made in the meantime stays. With nothing wanted,
    // the selection in `badges` shows again.
    if (!isDone) setWanted((now) => (now === badge ? undefined : now));
  }
  return { chosen, choose };
}
