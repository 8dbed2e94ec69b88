import { readAgain } from '@/api/cachedReply';
import type { BRVScout, ScoutDirections } from '@/api/game/development';
import { gameApi } from '@/api/game/gameApi';
import { useCheckedScouting, useEndScouting, useStartScouting } from '@/api/game/hooks';
import { useGameAction } from '../../shared/useGameAction';
import { currentScout } from './scoutRules';

/** Sends a scout out, calls him back and accepts whom he brings, one thing at a time. */
export function useScouting(reread: () => PromiseLike<unknown>) {
  const startScouting = useStartScouting();
  const endScouting = useEndScouting();
  const checkedScouting = useCheckedScouting();
  const { run, ...state } = useGameAction();

  function ask(send: () => PromiseLike<unknown>, isDone: (scout: BRVScout | undefined) => boolean) {
    const readScouts = () => readAgain(gameApi.endpoints.getBrvScouting, undefined);
    // Until the list tells what has changed, the same button would stand there again.
    return run(send, async () => isDone(currentScout(await readScouts())), reread);
  }

  return {
    ...state,
    start: (directions: ScoutDirections) =>
      ask(
        () => startScouting({ directions }).unwrap(),
        (scout) => scout !== undefined,
      ),
    callBack: ({ id }: BRVScout) =>
      ask(
        () => endScouting({ scout_id: id }).unwrap(),
        (scout) => Boolean(scout?.redeemed_date),
      ),
    accept: ({ id }: BRVScout) =>
      ask(
        () => checkedScouting({ scout_id: id }).unwrap(),
        (scout) => scout?.id !== id,
      ),
  };
}
