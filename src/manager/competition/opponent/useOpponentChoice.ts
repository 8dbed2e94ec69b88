import { useEffect, useEffectEvent, useState } from 'react';
import { mixpanel_events, trackEvent } from '@/analytics';
import { readAgain } from '@/api/cachedReply';
import { carriedOut } from '@/api/carriedOut';
import { gameApi } from '@/api/game/gameApi';
import { useExtractCreator, useUpdateMatch } from '@/api/game/hooks';
import { GameRefusal, refusalOf } from '@/api/game/refusal';
import type { BRVEvent, BRVMatch } from '@/store/records/game';
import { problemOf } from '../../shared/problemOf';
import type { CreatorLevel } from './creatorLevels';

/** In ms: how long the choice stays to be seen. */
const PAUSE = 800;

/** Finds the day's opponent; `onChosen` follows shortly after. */
export function useOpponentChoice(onChosen: () => void) {
  const extractCreator = useExtractCreator();
  const updateMatch = useUpdateMatch();
  const [isSending, setIsSending] = useState(false);
  const [isChosen, setIsChosen] = useState(false);
  const [problem, setProblem] = useState<string>();

  const leadOn = useEffectEvent(onChosen);
  useEffect(() => {
    if (!isChosen) return;
    const timer = setTimeout(() => leadOn(), PAUSE);
    return () => clearTimeout(timer);
  }, [isChosen]);

  async function draw(level: CreatorLevel) {
    setIsSending(true);
    const isDrawn = ({ extracted }: BRVMatch) => Boolean(extracted);
    const found = await problemOf(carriedOut(extractCreator({ level }).unwrap(), readFirstMatch(isDrawn)));
    setIsSending(false);
    setProblem(found);
    if (found) return;
    trackEvent(mixpanel_events.gioco_extract_creator, { level });
    setIsChosen(true);
  }

  /** Fails with the reason when the challenge has not been accepted. */
  async function accept({ event_id, creator_id }: BRVEvent) {
    const isAccepted = (match: BRVMatch) => match.creator_id === creator_id;
    const refusal = refusalOf(
      await carriedOut(updateMatch({ event_id }).unwrap(), readFirstMatch(isAccepted)),
    );
    if (refusal) throw new GameRefusal(refusal);
    trackEvent(mixpanel_events.gioco_event_accept);
    setIsChosen(true);
  }

  return {
    draw,
    accept,
    isBusy: isSending || isChosen,
    problem,
    forgetProblem: () => setProblem(undefined),
  };
}

/** Whether the day's first match, read anew, is as it should be. */
const readFirstMatch = (isDone: (match: BRVMatch) => boolean) => async () => {
  const [match] = await readAgain(gameApi.endpoints.getBrvMatches, undefined);
  return match !== undefined && isDone(match);
};
