/*
 * Offers two ways to settle on the day's opponent, drawing one by level or accepting an event, and
 * leads both to the same end. Either way sets `isChosen`, which starts a timer that calls
 * `onChosen`. `isChosen` is not reset, so the hook stays busy from then on and a caller heeding
 * `isBusy` starts no second choice.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { mixpanel_events, trackEvent } from '@/analytics';
import { readAgain } from '@/api/cachedReply';
import { gameApi } from '@/api/game/gameApi';
import { useExtractCreator } from '@/api/game/hooks';
import type { BRVEvent } from '@/store/records/game';
import { useAcceptEvent } from '../../shared/useAcceptEvent';
import { useGameAction } from '../../shared/useGameAction';
import type { CreatorLevel } from './creatorLevels';

/** In ms: how long the choice stays to be seen. */
const PAUSE = 800;

/** Finds the day's opponent; `onChosen` follows shortly after. */
export function useOpponentChoice(onChosen: () => void) {
  const extractCreator = useExtractCreator();
  const acceptEvent = useAcceptEvent();
  const { run, isBusy, ...state } = useGameAction();
  const [isChosen, setIsChosen] = useState(false);

  // Reads the newest `onChosen` when the timer fires, without being a dependency; a new callback
  // on each render would otherwise restart the pause.
  const leadOn = useEffectEvent(onChosen);
  useEffect(() => {
    if (!isChosen) return;
    const timer = setTimeout(() => leadOn(), PAUSE);
    // Leaving within the 800 ms cancels the call, so `onChosen` does not act for a screen that is
    // gone.
    return () => clearTimeout(timer);
  }, [isChosen]);

  async function draw(level: CreatorLevel) {
    // A falsy result ends here: nothing is tracked and the choice stays open.
    if (!(await run(() => extractCreator({ level }).unwrap(), isDrawn))) return;
    trackEvent(mixpanel_events.gioco_extract_creator, { level });
    setIsChosen(true);
  }

  async function accept(event: BRVEvent) {
    await acceptEvent(event);
    setIsChosen(true);
  }
  return { ...state, isBusy: isBusy || isChosen, draw, accept };
}

/**
 * Judges by the first match of a fresh reading; an empty list counts as not drawn.
 */
async function isDrawn(): Promise<boolean> {
  const [match] = await readAgain(gameApi.endpoints.getBrvMatches, undefined);
  return Boolean(match?.extracted);
}
