const lastJobs = new Map<string, Promise<unknown>>();

/** Jobs on the same file start one after the other, however each ends. */
export function inTurn<Result>(file: string, job: () => Promise<Result>): Promise<Result> {
  const turn = (lastJobs.get(file) ?? Promise.resolve()).then(job);
  lastJobs.set(
    file,
    turn.catch(() => undefined),
  );
  return turn;
}
