import path from 'node:path';
import { run } from '../lib/programs';
import { temporaryFolder } from '../lib/temporaryFolder';
import { countedResult } from './step';

interface JestReport {
  numPassedTests: number;
  numFailedTests: number;
  numPendingTests: number;
  /** Files that broke before their tests were known. */
  numRuntimeErrorTestSuites: number;
}

export async function unitTests() {
  const reportFile = path.join(temporaryFolder(), 'jest.json');
  // The bundlers work at the same time: the tests leave them half of the cores, and may take longer than usual.
  const besideOthers = ['--maxWorkers=50%', '--testTimeout=30000'];
  const outcome = await run(['jest', '--ci', ...besideOthers, '--json', `--outputFile=${reportFile}`]);
  return countedResult<JestReport>(outcome, reportFile, (counts) => ({
    passed: counts.numPassedTests,
    failed: counts.numFailedTests + counts.numRuntimeErrorTestSuites,
    skipped: counts.numPendingTests,
  }));
}
