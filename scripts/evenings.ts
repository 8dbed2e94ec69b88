import { availableParallelism } from 'node:os';
import { runCommand } from './lib/command';
import { run } from './lib/programs';

/** Few enough for their failures to be read while the others go on. */
const mostAtOnce = 50;
const test = 'src/modules/shared/asta/evenings';

/** `npm run evenings -- 1000` plays so many, `npm run evenings -- 3 500` three from number 500 on. */
runCommand(async () => {
  const [count = 100, first = 1] = process.argv.slice(2).map(Number);
  if (!Number.isInteger(count) || !Number.isInteger(first) || count < 1) {
    throw new Error('How many evenings, and from which one on? Both are whole numbers.');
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
      const settings = { FIRST_EVENING: String(begin), EVENINGS: String(next - begin) };
      const { succeeded, output } = await run(['jest', '--ci', '--silent', test], { settings });
      hasFailed ||= !succeeded;
      console.log(
        `Evenings ${begin} to ${begin + Number(settings.EVENINGS) - 1}: ${succeeded ? 'passed' : output}`,
      );
    }
  }

  await Promise.all(Array.from({ length: workers }, work));
  return hasFailed ? 1 : 0;
});
