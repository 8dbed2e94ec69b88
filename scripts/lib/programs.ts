import { type SpawnOptions, spawn } from 'node:child_process';
import { once } from 'node:events';
import { atEnd, isEnding } from './command';

const patienceMs = 5000;

export interface ProgramOptions {
  folder?: string;
  settings?: Record<string, string>;
}

export interface Outcome {
  succeeded: boolean;
  /** Everything that the program wrote, in order. */
  output: string;
}

function launch([program = '', ...args]: string[], { folder, settings }: ProgramOptions, how: SpawnOptions) {
  return spawn(program, args, { cwd: folder, env: { ...process.env, ...settings }, ...how });
}

/** Runs a program without the terminal, and never rejects. */
export function run(command: string[], options: ProgramOptions = {}): Promise<Outcome> {
  // Detached, it leads a process group, so that whatever it starts can be ended with it.
  const child = launch(command, options, { detached: true, stdio: ['ignore', 'pipe', 'pipe'] });
  atEnd(async () => {
    const { pid, exitCode, signalCode } = child;
    if (pid === undefined || exitCode !== null || signalCode !== null) return;
    const ended = once(child, 'exit');
    process.kill(-pid);
    const impatient = setTimeout(() => process.kill(-pid, 'SIGKILL'), patienceMs);
    await ended;
    clearTimeout(impatient);
  });

  let output = '';
  const collect = (text: string) => {
    output += text;
  };
  child.stdout?.setEncoding('utf8').on('data', collect);
  child.stderr?.setEncoding('utf8').on('data', collect);
  return new Promise((resolve) => {
    child.on('error', ({ message }) => resolve({ succeeded: false, output: message }));
    child.on('close', (exitCode) => resolve({ succeeded: exitCode === 0 && !isEnding(), output }));
  });
}

/** Hands the terminal to a program until it ends. */
export async function runInTerminal(command: string[], options: ProgramOptions = {}): Promise<number> {
  const child = launch(command, options, { stdio: 'inherit' });
  atEnd(() => child.kill());
  const [exitCode] = await once(child, 'exit');
  return exitCode ?? 1;
}
