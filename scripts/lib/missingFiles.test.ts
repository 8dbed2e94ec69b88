/*
 * Checks what missingFiles reports for tiny builds that are written by hand. Each test gets an
 * empty temporary folder, which is removed after it, and adds files step by step, so that the list
 * shows what the latest step changed.
 */
import { mkdirSync, mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import path from 'node:path';
import { movePackageFiles } from './exportWebApp';
import { missingFiles } from './missingFiles';

const script = '/_expo/static/js/web/index-1f.js';
const font = '/assets/src/fonts/Teko.3d.ttf';
const page = `<script src="${script}" defer></script>`;

let folder = '';
beforeEach(() => {
  folder = mkdtempSync(path.join(tmpdir(), 'build-'));
});
afterEach(() => rmSync(folder, { recursive: true }));

function write(name: string, content: string) {
  // The names start with a slash, as in a page; path.join keeps them inside the folder, where
  // path.resolve would go to the root of the disk.
  const file = path.join(folder, name);
  mkdirSync(path.dirname(file), { recursive: true });
  writeFileSync(file, content);
}

test('a build lacks whatever the page or its scripts name until the file is there', () => {
  expect(missingFiles(folder)).toEqual(['/index.html']);
  write('index.html', page);
  expect(missingFiles(folder)).toEqual([script]);
  write(script, `e.exports="${font}"`);
  expect(missingFiles(folder)).toEqual([font]);
  write(font, '');
  expect(missingFiles(folder)).toEqual([]);
});

test("a build lacks the packages' fonts until they lie where they are published", () => {
  const packaged = '/assets/node_modules/fonts/Teko.3d.ttf';
  write('index.html', page);
  write(script, `e.exports="${packaged}"`);
  write(packaged, '');
  // The font exists, yet is listed: a path through node_modules counts as missing until both the
  // folder and the script's text are changed.
  expect(missingFiles(folder)).toEqual([packaged]);
  movePackageFiles(folder);
  expect(missingFiles(folder)).toEqual([]);
});
