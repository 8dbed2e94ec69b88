import path from 'node:path';
import type { System } from '../../phone/nativeModules';
import { creator } from '../../phone/people';
import { settings } from '../../sandbox/settings';
import { bundleOf, exportPhoneApp, systems } from '../lib/exportPhoneApp';
import { type Outcome, run } from '../lib/programs';
import { temporaryFolder } from '../lib/temporaryFolder';

const compilers: Partial<Record<NodeJS.Platform, string>> = {
  linux: 'linux64-bin/hermesc',
  darwin: 'osx-bin/hermesc',
  win32: 'win64-bin/hermesc.exe',
};

interface Walk {
  system: System;
  how: string[];
}

/**
 * Two people at a time. What the services may leave out, and what can be pressed, is the same for both systems; but
 * iPhones refuse windows that Android shows.
 */
const walks: Walk[][] = [
  [
    { system: 'android', how: [] },
    { system: 'android', how: ['--spare'] },
    { system: 'ios', how: ['--curious', settings.demo.email] },
  ],
  [
    { system: 'ios', how: [] },
    { system: 'ios', how: ['--curious', creator] },
  ],
];

/** Its words are the phones': this machine's engine understands more. */
function understand(folder: string, system: System): Promise<Outcome> {
  const compiler = path.resolve('node_modules/hermes-compiler/hermesc', compilers[process.platform] ?? '');
  const compiled = path.join(folder, `${system}.hbc`);
  return run([compiler, '-O0', '-w', '-emit-binary', '-out', compiled, bundleOf(folder, system)]);
}

async function inTurn(folder: string, turns: Walk[]): Promise<Outcome[]> {
  const outcomes: Outcome[] = [];
  for (const { system, how } of turns) {
    outcomes.push(await run(['tsx', 'phone/walk.ts', '--system', system, ...how, bundleOf(folder, system)]));
  }
  return outcomes;
}

const bid = (folder: string) => (system: System) =>
  run(['tsx', 'phone/bid.ts', '--system', system, bundleOf(folder, system)]);

/** Bundles the app for both systems, and opens all its pages as on a phone, and whatever opens there. */
export async function phonePages(): Promise<Outcome> {
  const folder = temporaryFolder();
  const bundles = await exportPhoneApp(folder, systems);
  if (!bundles.succeeded) return bundles;
  const understood = await Promise.all(systems.map((system) => understand(folder, system)));
  const isUnderstood = understood.every(({ succeeded }) => succeeded);
  const bids = isUnderstood ? await Promise.all(systems.map(bid(folder))) : [];
  const walked = isUnderstood ? await Promise.all(walks.map((turns) => inTurn(folder, turns))) : [];
  const outcomes = [...understood, ...bids, ...walked.flat()];
  return {
    succeeded: outcomes.every(({ succeeded }) => succeeded),
    output: outcomes.map(({ output }) => output).join(''),
  };
}
