import { availableParallelism } from 'node:os';
import { run } from './programs';

/** Few enough for their failures to be read while the others go on. */
const mostAtOnce = 50;
/** Runs a test that leaves much to chance with as many seeds as the command was given, and from which one on. */
export async function tryChances(test: string): Promise<number> {
  const [count = 100, first = 1] = process.argv.slice(2).map(Number);
  if (!Number.isInteger(count) || !Number.isInteger(first) || count < 1) {
    throw new Error('How many, and from which one on? Both are whole numbers.');
  }
  const workers = Math.min(count, Math.max(1, Math.floor(availableParallelism() / 2)));
  const share = Math.min(mostAtOnce, Math.ceil(count / workers));
  const end = first + count;
  let next = first;
  let hasFailed = false;

  async function work(): Promise<void> {
    while (next < end) {
      const begin = next;
      next = Math.min(end, begin + share);
      const settings = { FIRST_SEED: String(begin), SEEDS: String(next - begin) };
      const { succeeded, output } = await run(['jest', '--ci', '--silent', test], { settings });
      hasFailed ||= !succeeded;
      console.log(`${begin} to ${begin + Number(settings.SEEDS) - 1}: ${succeeded ? 'passed' : output}`);
    }
  }

  await Promise.all(Array.from({ length: workers }, work));
  return hasFailed ? 1 : 0;
}
