import { readFileSync } from 'node:fs';
import path from 'node:path';
import { gzipSync } from 'node:zlib';
import type { Outcome } from '../lib/programs';
import { buildWebApp, webFolder } from '../lib/webApp';

/** In kB, as they are sent: what a first visit waits for. What only later pages share comes after it. */
const MOST = 1000;

function firstScripts(): number {
  const page = readFileSync(path.join(webFolder, 'index.html'), 'utf8');
  const names = Array.from(page.matchAll(/<script src="([^"]+)"/g), ([, name = '']) => name);
  const scripts = names.filter((name) => !name.includes('/__common-'));
  return (
    scripts
      .map((name) => readFileSync(path.join(webFolder, name)))
      .reduce((sum, script) => sum + gzipSync(script).length, 0) / 1000
  );
}

export async function webBuild(): Promise<Outcome> {
  const outcome = await buildWebApp();
  if (!outcome.succeeded) return outcome;
  const size = Math.round(firstScripts());
  return {
    succeeded: size <= MOST,
    output: `${outcome.output}\nThe scripts that the page starts with: ${size} kB, at most ${MOST}`,
  };
}
