/** Rejects when the job has not ended after so many ms; what it gives later is lost. */
export async function inTime<Result>(job: Promise<Result>, limit: number): Promise<Result> {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const end = new Promise<never>((_, reject) => {
    timer = setTimeout(() => reject(new Error(`No end after ${limit} ms`)), limit);
  });
  try {
    return await Promise.race([job, end]);
  } finally {
    clearTimeout(timer);
  }
}
