import path from 'node:path';
import { creator } from '../../phone/people';
import { settings } from '../../sandbox/settings';
import { bundleOf, exportPhoneApp, type System, systems } from '../lib/exportPhoneApp';
import { type Outcome, run } from '../lib/programs';
import { temporaryFolder } from '../lib/temporaryFolder';

const compilers: Partial<Record<NodeJS.Platform, string>> = {
  linux: 'linux64-bin/hermesc',
  darwin: 'osx-bin/hermesc',
  win32: 'win64-bin/hermesc.exe',
};

/** What the services may leave out, and what can be pressed, is the same for both systems. */
const walks: Record<System, string[][]> = {
  android: [[], ['--spare'], ['--curious', settings.demo.email]],
  ios: [[], ['--curious', creator]],
};

async function tryOut(folder: string, system: System): Promise<Outcome> {
  const bundle = bundleOf(folder, system);

  // Its words are the phones': this machine's engine understands more.
  const compiler = path.resolve('node_modules/hermes-compiler/hermesc', compilers[process.platform] ?? '');
  const compiled = path.join(folder, `${system}.hbc`);
  const understood = await run([compiler, '-O0', '-w', '-emit-binary', '-out', compiled, bundle]);
  if (!understood.succeeded) return understood;

  let output = '';
  let succeeded = true;
  for (const how of walks[system]) {
    const outcome = await run(['tsx', 'phone/walk.ts', '--system', system, ...how, bundle]);
    output += outcome.output;
    succeeded &&= outcome.succeeded;
  }
  return { succeeded, output };
}

/** Bundles the app for both systems, and opens all its pages as on a phone, and whatever opens there. */
export async function phonePages(): Promise<Outcome> {
  const folder = temporaryFolder();
  const bundles = await exportPhoneApp(folder, systems);
  if (!bundles.succeeded) return bundles;
  const outcomes = await Promise.all(systems.map((system) => tryOut(folder, system)));
  return {
    succeeded: outcomes.every(({ succeeded }) => succeeded),
    output: outcomes.map(({ output }) => output).join('\n'),
  };
}
