/*
 * Wraps the request that ends a training in useGameAction, and adds the completing call to the
 * state which that hook gives back.
 */
import { mixpanel_events, trackEvent } from '@/analytics';
import { readAgain } from '@/api/cachedReply';
import { gameApi } from '@/api/game/gameApi';
import { useEndTraining } from '@/api/game/hooks';
import { useGameAction } from '../../shared/useGameAction';

interface TrainingAction {
  day: number;
  reread: () => PromiseLike<unknown>;
  onCompleted: () => void;
}

/** Ends the match day's training, which decides who has trained well. */
export function useTraining({ day, reread, onCompleted }: TrainingAction) {
  const endTraining = useEndTraining();
  const { run, ...state } = useGameAction();

  // The event is sent before the request and so counts attempts, failed ones included.
  async function complete() {
    trackEvent(mixpanel_events.gioco_training_completed, { day });
    // The unwrap turns a failed reply into a rejection that run can see; onCompleted follows only
    // a truthy result.
    if (await run(() => endTraining().unwrap(), hasEnded, reread)) onCompleted();
  }
  return { ...state, complete };
}

/**
 * Reads the training anew; no session counts as not ended.
 */
const hasEnded = async () =>
  Boolean((await readAgain(gameApi.endpoints.get_brv_training, undefined))?.end_date);
