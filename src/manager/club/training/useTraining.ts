import { useState } from 'react';
import { mixpanel_events, trackEvent } from '@/analytics';
import { readAgain } from '@/api/cachedReply';
import { carriedOut } from '@/api/carriedOut';
import { gameApi } from '@/api/game/gameApi';
import { useEndTraining } from '@/api/game/hooks';
import { problemOf } from '../../shared/problemOf';

interface TrainingAction {
  day: number | undefined;
  reread: () => PromiseLike<unknown>;
  onCompleted: () => void;
}

/** Ends the match day's training, which decides who has trained well. */
export function useTraining({ day, reread, onCompleted }: TrainingAction) {
  const endTraining = useEndTraining();
  const [isBusy, setIsBusy] = useState(false);
  const [problem, setProblem] = useState<string>();

  async function complete() {
    setIsBusy(true);
    trackEvent(mixpanel_events.gioco_training_completed, { day });
    const hasEnded = async () =>
      Boolean((await readAgain(gameApi.endpoints.get_brv_training, undefined))?.end_date);
    const found = await problemOf(carriedOut(endTraining().unwrap(), hasEnded));
    await reread();
    setIsBusy(false);
    setProblem(found);
    if (!found) onCompleted();
  }

  return { complete, isBusy, problem, forgetProblem: () => setProblem(undefined) };
}
