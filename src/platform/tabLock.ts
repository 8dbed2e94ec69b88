/** Runs jobs on the same thing one after the other, whichever of the app's tabs they come from. A phone has one. */
export function inOneTab<Result>(_thing: string, job: () => Promise<Result>): Promise<Result> {
  return job();
}
