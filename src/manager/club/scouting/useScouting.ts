import { useState } from 'react';
import { readAgain } from '@/api/cachedReply';
import { carriedOut } from '@/api/carriedOut';
import type { BRVScout, ScoutDirections } from '@/api/game/development';
import { gameApi } from '@/api/game/gameApi';
import { useCheckedScouting, useEndScouting, useStartScouting } from '@/api/game/hooks';
import { problemOf } from '../../shared/problemOf';
import { currentScout } from './scoutRules';

/** Sends a scout out, calls him back and accepts whom he brings, one thing at a time. */
export function useScouting(reread: () => PromiseLike<unknown>) {
  const startScouting = useStartScouting();
  const endScouting = useEndScouting();
  const checkedScouting = useCheckedScouting();
  const [isBusy, setIsBusy] = useState(false);
  const [problem, setProblem] = useState<string>();

  async function run(reply: PromiseLike<unknown>, isDone: (scout: BRVScout | undefined) => boolean) {
    setIsBusy(true);
    const readWhetherDone = async () =>
      isDone(currentScout(await readAgain(gameApi.endpoints.getBrvScouting, undefined)));
    const found = await problemOf(carriedOut(reply, readWhetherDone));
    // Until the list tells what has changed, the same button would stand there again.
    await reread();
    setProblem(found);
    setIsBusy(false);
  }

  return {
    isBusy,
    problem,
    forgetProblem: () => setProblem(undefined),
    start: (directions: ScoutDirections) =>
      run(startScouting({ directions }).unwrap(), (scout) => scout !== undefined),
    callBack: ({ id }: BRVScout) =>
      run(endScouting({ scout_id: id }).unwrap(), (scout) => Boolean(scout?.redeemed_date)),
    accept: ({ id }: BRVScout) =>
      run(checkedScouting({ scout_id: id }).unwrap(), (scout) => scout?.id !== id),
  };
}
