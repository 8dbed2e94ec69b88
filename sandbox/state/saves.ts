/*
 * Keeps a state object in `state.json` and reads it back. `saveSoon` gathers changes and hands
 * over to `saveNow`, which queues each write behind the one before, so that no two share the
 * unfinished file.
 */
import { promises as fs } from 'node:fs';
import path from 'node:path';

const gatherMs = 300;

/** One JSON file that always holds one whole save. `read` gives what to save, at the moment of saving. */
export function createSaves<Saved extends object>(
  folder: string,
  read: () => Saved,
  log: (line: string) => void,
) {
  const file = path.join(folder, 'state.json');
  const unfinished = `${file}.unfinished`;
  let timer: NodeJS.Timeout | undefined;
  let lastSaved = '';
  let writing = Promise.resolve();

  async function write() {
    const text = JSON.stringify(read());
    if (text === lastSaved) return;
    await fs.mkdir(folder, { recursive: true });
    await fs.writeFile(unfinished, text, { flush: true, mode: 0o600 });
    // Readers see the old file or the new one, as a rename swaps them whole.
    await fs.rename(unfinished, file);
    // Set last, so that a failed save is tried again.
    lastSaved = text;
  }

  function saveNow(): Promise<void> {
    clearTimeout(timer);
    timer = undefined;
    const save = writing.then(write);
    // The queue outlives a failure, while the caller still gets it through `save`.
    writing = save.catch(() => {});
    return save;
  }

  return {
    async load(): Promise<Partial<Saved> | undefined> {
      const text = await fs.readFile(file, 'utf8').catch((error: NodeJS.ErrnoException) => {
        if (error.code === 'ENOENT') return undefined;
        throw error;
      });
      if (text === undefined) return undefined;
      try {
        return JSON.parse(text);
      } catch {
        throw new Error(`${file} cannot be read; --fresh begins anew`);
      }
    },
    saveSoon() {
      // Later calls don't push the timer back: changes at 0, 100 and 290 ms share the save at 300.
      timer ??= setTimeout(() => {
        saveNow().catch((error) => log(`The state could not be saved: ${error}`));
      }, gatherMs);
    },
    saveNow,
  };
}
