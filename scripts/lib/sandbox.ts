import path from 'node:path';
import { type SandboxOptions, startSandbox } from '../../sandbox/sandbox';
import { settings } from '../../sandbox/settings';
import { atEnd } from './command';
import { webFolder } from './webApp';

function isTaken(error: unknown): boolean {
  return error instanceof Error && 'code' in error && error.code === 'EADDRINUSE';
}

/** On its usual port, or the next one that nobody uses. */
export async function startUsualSandbox(options: SandboxOptions) {
  for (let port = settings.port; ; port += 1) {
    try {
      // Two that run side by side must not save over each other.
      const dataFolder = path.join(settings.dataFolder, String(port));
      const sandbox = await startSandbox({ ...options, port, webFolder, dataFolder });
      atEnd(sandbox.close);
      return { ...sandbox, port, demo: settings.demo };
    } catch (error) {
      if (!isTaken(error)) throw error;
    }
  }
}
