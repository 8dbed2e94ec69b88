import { readdirSync, readFileSync, renameSync, rmSync, writeFileSync } from 'node:fs';
import path from 'node:path';
import { runExpo } from './expo';
import { missingFiles } from './missingFiles';
import type { Outcome } from './programs';
import { sharedScriptLast } from './sharedScriptLast';

/** Writes the page and all its files into `folder`, as they are published. */
export async function exportWebApp(folder: string, settings: Record<string, string>): Promise<Outcome> {
  rmSync(folder, { recursive: true, force: true });
  const outcome = await runExpo(['export', '--platform', 'web', '--output-dir', folder], { settings });
  if (!outcome.succeeded) return outcome;
  movePackageFiles(folder);
  const missing = missingFiles(folder);
  if (missing.length > 0) {
    return { succeeded: false, output: `${outcome.output}\nThe build lacks ${missing.join(', ')}` };
  }
  const page = path.join(folder, 'index.html');
  writeFileSync(page, sharedScriptLast(readFileSync(page, 'utf8')));
  return outcome;
}

/** Tools that publish a folder leave out whatever is called "node_modules", where the packages' fonts and icons lie. */
export function movePackageFiles(folder: string) {
  renameSync(path.join(folder, 'assets/node_modules'), path.join(folder, 'assets/packages'));
  const files = readdirSync(folder, { recursive: true, encoding: 'utf8' });
  for (const file of files.filter((name) => name.endsWith('.js'))) {
    const script = path.join(folder, file);
    const content = readFileSync(script, 'utf8');
    const moved = content.replaceAll('"/assets/node_modules/', '"/assets/packages/');
    if (moved !== content) writeFileSync(script, moved);
  }
}
