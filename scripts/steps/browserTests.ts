/*
 * Runs the Playwright tests with the browser that was found or installed, and turns their JSON
 * report into counts.
 */
import path from 'node:path';
import { needBrowser } from '../lib/browser';
import { run } from '../lib/programs';
import { temporaryFolder } from '../lib/temporaryFolder';
import { countedResult } from './step';

interface PlaywrightReport {
  /** Outside of any test. */
  errors: unknown[];
  stats: { expected: number; unexpected: number; flaky: number; skipped: number };
}

export async function browserTests() {
  const reportFile = path.join(temporaryFolder(), 'playwright.json');
  const settings = { BROWSER_PATH: await needBrowser(), PLAYWRIGHT_JSON_OUTPUT_FILE: reportFile };
  const outcome = await run(['playwright', 'test', '--reporter=list,json'], { settings });
  // A flaky test failed first and passed when repeated, so it counts as passed. Errors outside of
  // tests count as failures: 10 expected, 1 flaky and 1 such error give 11 passed and 1 failed.
  return countedResult<PlaywrightReport>(outcome, reportFile, ({ errors, stats }) => ({
    passed: stats.expected + stats.flaky,
    failed: stats.unexpected + errors.length,
    skipped: stats.skipped,
  }));
}
