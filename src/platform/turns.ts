/** Jobs on the same thing run one after the other, however each ends. A job that need not wait starts at once. */
export function createTurns() {
  const lastJobs = new Map<string, Promise<unknown>>();

  return function inTurn<Result>(thing: string, job: () => Promise<Result>): Promise<Result> {
    const turn = lastJobs.get(thing)?.then(job) ?? job();
    const end = turn
      .catch(() => undefined)
      .then(() => {
        if (lastJobs.get(thing) === end) lastJobs.delete(thing);
      });
    lastJobs.set(thing, end);
    return turn;
  };
}
