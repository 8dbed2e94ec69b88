import { agreed } from '@/api/game/refusal';
import { useAction } from '@/components/MD';

/** What a manager asks the game to do from a page, one thing at a time. `ProblemDialog` shows the `problem`. */
export function useGameAction() {
  const { run, running, failure, forgetFailure } = useAction();
  return {
    isBusy: running,
    problem: failure,
    forgetProblem: forgetFailure,
    /** Tells whether it was done. */
    run: <Reply>(
      send: () => PromiseLike<Reply>,
      /** Reads anew whether the game has done it, where its answer was lost. */
      isDone: () => PromiseLike<boolean>,
      /** Reads what the outcome has changed, whatever that is: only then the next action may follow. */
      reread: () => PromiseLike<unknown> = async () => {},
    ): Promise<boolean> =>
      run(async () => {
        try {
          await agreed(send(), isDone);
        } finally {
          await reread().then(undefined, () => undefined);
        }
      }),
    /** The same for an action of several steps: `agreed` is for each that changes something. */
    runSteps: run,
  };
}
