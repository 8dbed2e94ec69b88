type Ending = () => unknown;

const endings: Ending[] = [];
let isEnding = false;

/** For what must not outlive the command, however that ends. The last one added runs first. */
export function atEnd(ending: Ending) {
  endings.push(ending);
}

async function end(exitCode: number) {
  // Ctrl-C arrives twice: from the terminal and from npm.
  if (isEnding) return;
  isEnding = true;
  for (const ending of endings.reverse()) await ending();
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
