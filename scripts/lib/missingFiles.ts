import { existsSync, readdirSync, readFileSync } from 'node:fs';
import path from 'node:path';

/** Scripts, pictures and fonts, as the page and the scripts name them. */
const namedFile = /"(\/(?:assets|_expo)\/[^"?]+\.\w+)"/g;

/** Nobody publishes a folder of this name. */
const isLeftOut = (name: string) => name.includes('/node_modules/');

/** What a web build asks for and will not have: an interrupted one may look finished. */
export function missingFiles(folder: string): string[] {
  const files = readdirSync(folder, { recursive: true, encoding: 'utf8' });
  if (!files.includes('index.html')) return ['/index.html'];
  const readers = files.filter((file) => /\.(html|js)$/.test(file));
  const named = readers.flatMap((file) =>
    Array.from(readFileSync(path.join(folder, file), 'utf8').matchAll(namedFile), ([, name = '']) => name),
  );
  return [...new Set(named)].filter(
    (name) => isLeftOut(name) || !existsSync(path.join(folder, decodeURI(name))),
  );
}
