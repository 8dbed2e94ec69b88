import path from 'node:path';
import { bundleOf, exportPhoneApp, type System, systems } from '../lib/exportPhoneApp';
import { type Outcome, run } from '../lib/programs';
import { temporaryFolder } from '../lib/temporaryFolder';

const compilers: Partial<Record<NodeJS.Platform, string>> = {
  linux: 'linux64-bin/hermesc',
  darwin: 'osx-bin/hermesc',
  win32: 'win64-bin/hermesc.exe',
};

async function tryOut(folder: string, system: System): Promise<Outcome> {
  const bundle = bundleOf(folder, system);

  // Its words are the phones': this machine's engine understands more.
  const compiler = path.resolve('node_modules/hermes-compiler/hermesc', compilers[process.platform] ?? '');
  const compiled = path.join(folder, `${system}.hbc`);
  const understood = await run([compiler, '-O0', '-w', '-emit-binary', '-out', compiled, bundle]);
  if (!understood.succeeded) return understood;

  const walk = ['tsx', 'phone/walk.ts', '--system', system, bundle];
  const usual = await run(walk);
  // What the services may leave out is the same for both systems.
  if (!usual.succeeded || system === 'ios') return usual;
  const spare = await run([...walk, '--spare']);
  return { ...spare, output: usual.output + spare.output };
}

/** Bundles the app for both systems, and opens all its pages as on a phone. */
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
