import { readdirSync } from 'node:fs';
import path from 'node:path';
import { SERVICES } from '../../phone/network';
import { runExpo } from '../lib/expo';
import { type Outcome, run } from '../lib/programs';
import { temporaryFolder } from '../lib/temporaryFolder';

const systems = ['android', 'ios'] as const;

const compilers: Partial<Record<NodeJS.Platform, string>> = {
  linux: 'linux64-bin/hermesc',
  darwin: 'osx-bin/hermesc',
  win32: 'win64-bin/hermesc.exe',
};

async function tryOut(folder: string, system: (typeof systems)[number]): Promise<Outcome> {
  const scripts = path.join(folder, '_expo/static/js', system);
  const bundle = path.join(scripts, readdirSync(scripts).find((name) => name.endsWith('.js')) ?? '');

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
  const platforms = systems.flatMap((system) => ['--platform', system]);
  const bundles = await runExpo(
    ['export', ...platforms, '--no-bytecode', '--no-minify', '--source-maps', '--output-dir', folder],
    { settings: { PHONE_IN_NODE: '1', EXPO_PUBLIC_SANDBOX_URL: SERVICES } },
  );
  if (!bundles.succeeded) return bundles;
  const outcomes = await Promise.all(systems.map((system) => tryOut(folder, system)));
  return {
    succeeded: outcomes.every(({ succeeded }) => succeeded),
    output: outcomes.map(({ output }) => output).join('\n'),
  };
}
