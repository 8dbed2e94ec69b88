import { mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import { networkInterfaces } from 'node:os';
import { runCommand } from './lib/command';
import { runInTerminal } from './lib/programs';
import { startUsualSandbox } from './lib/sandbox';

/** Where a phone in the same network finds this machine. */
function networkAddress(): string {
  const addresses = Object.values(networkInterfaces()).flatMap((addresses) => addresses ?? []);
  return addresses.find(({ family, internal }) => family === 'IPv4' && !internal)?.address ?? 'localhost';
}

const folder = 'dist/development';

/** Fast refresh hands the browser its code as text, which the page's policy forbids. */
function allowFastRefresh() {
  const page = readFileSync('public/index.html', 'utf8');
  mkdirSync(folder, { recursive: true });
  writeFileSync(`${folder}/index.html`, page.replace("script-src 'self'", "$& 'unsafe-eval'"));
}

runCommand(async () => {
  allowFastRefresh();
  const { port, demo } = await startUsualSandbox({ host: '0.0.0.0' });
  console.log(`Sign in with ${demo.email} and ${demo.password}`);
  return runInTerminal(['expo', 'start', ...process.argv.slice(2)], {
    settings: {
      // It names the services of a release.
      EXPO_NO_DOTENV: '1',
      EXPO_PUBLIC_FOLDER: folder,
      EXPO_PUBLIC_SANDBOX_URL: `http://${networkAddress()}:${port}`,
      // Of use to browsers on this machine alone: nobody else may listen at the control door.
      EXPO_PUBLIC_DEVICE_EVENTS_URL: `ws://localhost:${port}/control/events`,
    },
  });
});
