import { useRef, useState } from 'react';
import { useUpdateBrvInfo } from '@/api/game/hooks';
import type { BadgeOnOffer } from '@/api/game/structures';
import { useAppDispatch } from '@/store/hooks';
import { setShowSnackbar } from '@/store/slices/appGeneral';
import { problemOf } from '../../shared/problemOf';

export const isPlaceholder = ({ item_id, badge_id }: BadgeOnOffer) =>
  !item_id || item_id === 'unknown' || badge_id === 'unknown';

/** The badge in use, which changes at once. Choices are sent one after the other, so that the last one counts. */
export function useBadgeChoice(badges: readonly BadgeOnOffer[]) {
  const dispatch = useAppDispatch();
  const update = useUpdateBrvInfo();
  const [wanted, setWanted] = useState<string>();
  const waiting = useRef<string>(undefined);
  const isSending = useRef(false);
  const chosen = wanted
    ? badges.find(({ item_id }) => item_id === wanted)
    : badges.find(({ itemUsers }) => itemUsers?.[0]?.selected);

  async function choose(badge: BadgeOnOffer) {
    if (isPlaceholder(badge) || badge.item_id === chosen?.item_id) return;
    setWanted(badge.item_id);
    waiting.current = badge.item_id;
    if (isSending.current) return;
    isSending.current = true;
    while (waiting.current) {
      const badge_id = waiting.current;
      waiting.current = undefined;
      const problem = await problemOf(update({ badge_id }).unwrap());
      if (!problem || waiting.current) continue;
      setWanted(undefined);
      dispatch(setShowSnackbar({ message: problem, failed: true }));
    }
    isSending.current = false;
  }
  return { chosen, choose };
}
