import { networkInterfaces } from 'node:os';
import { runCommand } from './lib/command';
import { runInTerminal } from './lib/programs';
import { startUsualSandbox } from './lib/sandbox';

/** Where a phone in the same network finds this machine. */
function networkAddress(): string {
  const addresses = Object.values(networkInterfaces()).flatMap((addresses) => addresses ?? []);
  return addresses.find(({ family, internal }) => family === 'IPv4' && !internal)?.address ?? 'localhost';
}

runCommand(async () => {
  const { port, demo } = await startUsualSandbox({ host: '0.0.0.0' });
  console.log(`Sign in with ${demo.email} and ${demo.password}`);
  return runInTerminal(['expo', 'start', ...process.argv.slice(2)], {
    settings: {
      EXPO_PUBLIC_SANDBOX_URL: `http://${networkAddress()}:${port}`,
      // Of use to browsers on this machine alone: nobody else may listen at the control door.
      EXPO_PUBLIC_DEVICE_EVENTS_URL: `ws://localhost:${port}/control/events`,
    },
  });
});
