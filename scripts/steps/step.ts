import { readFileSync } from 'node:fs';
import type { Outcome } from '../lib/programs';

export interface Result {
  passed: number;
  failed: number;
  skipped: number;
  output: string;
}

export interface Step {
  name: string;
  run: () => Promise<Result>;
}

/** A step that passes or fails as a whole. */
export function oneResult({ succeeded, output }: Outcome): Result {
  return { passed: succeeded ? 1 : 0, failed: succeeded ? 0 : 1, skipped: 0, output };
}

/** A test runner's figures. It may also fail without a failed test, or before it wrote its report. */
export function countedResult<Report>(
  { succeeded, output }: Outcome,
  reportFile: string,
  count: (report: Report) => Omit<Result, 'output'>,
): Result {
  try {
    const counts = count(JSON.parse(readFileSync(reportFile, 'utf8')));
    return { ...counts, failed: succeeded ? counts.failed : Math.max(1, counts.failed), output };
  } catch (error) {
    return { passed: 0, failed: 1, skipped: 0, output: `${output}\nNo report: ${error}` };
  }
}

/** Runs a step and prints its output in one piece, so that steps side by side do not mix. */
export async function report({ name, run }: Step): Promise<Result> {
  const start = Date.now();
  const result = await run().catch((error) => oneResult({ succeeded: false, output: String(error) }));
  const seconds = ((Date.now() - start) / 1000).toFixed(1);
  console.log(
    `\n── ${name}: ${result.failed ? 'FAILED' : 'passed'} in ${seconds} s\n${result.output.trim()}`,
  );
  return result;
}
