import { parseArgs } from 'node:util';
import { needBrowser } from './lib/browser';
import { runCommand } from './lib/command';
import { run } from './lib/programs';
import { browserTests } from './steps/browserTests';
import { nativeProjects } from './steps/nativeProjects';
import { phonePages } from './steps/phonePages';
import { oneResult, report, type Step } from './steps/step';
import { unitTests } from './steps/unitTests';
import { webBuild } from './steps/webBuild';

/** By far the longest, and nothing waits for it. */
const meanwhile: Step[] = [{ name: 'phones', run: () => phonePages().then(oneResult) }];

const first: Step[] = [
  { name: 'types', run: () => run(['tsc', '--noEmit']).then(oneResult) },
  { name: 'lint', run: () => run(['biome', 'ci', '--colors=off']).then(oneResult) },
  { name: 'unit', run: unitTests },
  { name: 'web', run: () => webBuild().then(oneResult) },
  { name: 'native', run: () => nativeProjects().then(oneResult) },
];

const onTheWebBuild: Step[] = [{ name: 'browser', run: browserTests }];

runCommand(async () => {
  const { values } = parseArgs({ options: { only: { type: 'string' } } });
  const isWanted = ({ name }: Step) => values.only === undefined || values.only === name;
  const reportAll = (steps: Step[]) => Promise.all(steps.filter(isWanted).map(report));

  // An installation goes on beside the first steps. The step that needs the browser reports a failure.
  if (onTheWebBuild.some(isWanted)) needBrowser().catch(() => {});

  const bundles = reportAll(meanwhile);
  const results = [...(await reportAll(first)), ...(await reportAll(onTheWebBuild)), ...(await bundles)];

  const sum = (figure: 'passed' | 'failed' | 'skipped') =>
    results.reduce((total, result) => total + result[figure], 0);
  const skipped = sum('skipped') ? `, ${sum('skipped')} skipped` : '';
  console.log(`\n${sum('passed')} passed, ${sum('failed')} failed${skipped}`);
  return sum('passed') > 0 && sum('failed') === 0 ? 0 : 1;
});
