type Ending = () => unknown;

const endings: Ending[] = [];
let ending = false;

/** What is stopped half-way may still end as if it were done. */
export const isEnding = () => ending;

/** For what must not outlive the command, however that ends. The last one added runs first. */
export function atEnd(stop: Ending) {
  endings.push(stop);
}

async function end(exitCode: number) {
  // Ctrl-C arrives twice: from the terminal and from npm.
  if (ending) return;
  ending = true;
  for (const stop of endings.reverse()) await stop();
  process.exit(exitCode);
}

/** The command ends with the exit code that `work` gives. Without one it goes on until it is interrupted. */
export async function runCommand(work: () => Promise<number | undefined>) {
  for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP'] as const) process.on(signal, () => end(1));
  try {
    const exitCode = await work();
    if (exitCode !== undefined) await end(exitCode);
  } catch (error) {
    console.error(error instanceof Error ? error.message : error);
    await end(1);
  }
}
