/**
 * Draws the app's pictures into `src/assets/` and writes the registry that names them: `npm run artwork`.
 * `npm run artwork general icons/social` draws only what lies below those folders.
 */
import './fonts';
import { mkdirSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import type { Drawing } from './drawing';
import { groups } from './groups';
import { systemIcons } from './logo';
import { registry } from './registry';

const assets = join(__dirname, '../../src/assets');
const wanted = process.argv.slice(2);

async function write(name: string, drawing: Drawing | string) {
  if (typeof drawing === 'string') return;
  if (wanted.length > 0 && !wanted.some((folder) => name.startsWith(`${folder}/`))) return;
  const file = join(assets, `${name}.${drawing.format}`);
  mkdirSync(dirname(file), { recursive: true });
  writeFileSync(file, await drawing.content());
}

async function draw() {
  for (const [folder, drawings] of [['logo', systemIcons] as const, ...Object.entries(groups)]) {
    await Promise.all(Object.entries(drawings).map(([key, drawing]) => write(`${folder}/${key}`, drawing)));
  }
  writeFileSync(join(assets, 'registry.ts'), registry(groups));
}

draw();
