import { useEffect, useEffectEvent, useState } from 'react';
import { readAgain } from '@/api/cachedReply';
import type { BRVPack } from '@/api/game/development';
import { gameApi } from '@/api/game/gameApi';
import { useGetBRVPacks, useOpenPack } from '@/api/game/hooks';
import { useGameAction } from '../../shared/useGameAction';
import { type DealtCard, dealCards } from './dealCards';

const readPacks = () => readAgain(gameApi.endpoints.getBrvPacks, undefined);

/** Opens the manager's packs one after the other, each when the cards of the one before have left. */
export function usePackOpening() {
  const [packs, status, reread] = useGetBRVPacks();
  const openPack = useOpenPack();
  const { run, problem, forgetProblem } = useGameAction();
  const [cards, setCards] = useState<readonly DealtCard[]>([]);
  /** Of packs that are open, or about to be. */
  const [dealt, setDealt] = useState<readonly string[]>([]);
  /** After a failure nothing is dealt unasked: the same pack might fail for ever. */
  const [isStopped, setIsStopped] = useState(false);
  const next = packs?.find(({ id }) => !dealt.includes(id));

  async function deal(pack: BRVPack) {
    const { id } = pack;
    setIsStopped(false);
    setDealt((ids) => [...ids, id]);
    setCards(dealCards(pack));
    const isOpen = await run(
      () => openPack({ id }).unwrap(),
      async () => (await readPacks()).every((other) => other.id !== id),
    );
    if (isOpen) return;
    setIsStopped(true);
    setCards((others) => others.filter(({ pack_id }) => pack_id !== id));
    await readPacks().catch(() => undefined);
    setDealt((ids) => ids.filter((other) => other !== id));
  }

  const isWaiting = cards.length === 0 && !isStopped;
  const dealUnasked = useEffectEvent(deal);
  useEffect(() => {
    if (next && isWaiting) dealUnasked(next);
  }, [next, isWaiting]);

  return {
    /** The bottom one first. */
    cards,
    hasMore: next !== undefined,
    hasFailed: !packs && status === 'rejected',
    reread,
    problem,
    forgetProblem,
    dealNext: () => next && deal(next),
    /** Does nothing for a card that has left before. */
    remove: (card: DealtCard) => setCards((others) => others.filter(({ id }) => id !== card.id)),
  };
}
