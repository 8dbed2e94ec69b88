/*
 * Creates a new, uniquely named folder for temporary files and has it deleted when the command
 * ends.
 */
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import path from 'node:path';
import { atEnd } from './command';

export function temporaryFolder(): string {
  const folder = mkdtempSync(path.join(tmpdir(), 'brivolo-'));
  atEnd(() => rmSync(folder, { recursive: true, force: true }));
  return folder;
}
