/*
 * Checks that imports in `src` follow the layers in the architecture page. The page's numbered
 * list becomes a table from room to layer, files are reduced to their room, and both tests compare
 * against that table.
 */
import { readdirSync, readFileSync } from 'node:fs';
import path from 'node:path';

const root = path.join(__dirname, '..');
const source = path.join(root, 'src');

/** The rooms of `src` by their line in the architecture page's list: 1 is the top. */
function readLayers(): Record<string, number> {
  const page = readFileSync(path.join(root, 'docs/architecture.md'), 'utf8');
  const lines = page.split('\n## ').find((section) => section.startsWith('Layers'));
  // A line such as "2. `a`, `b`: text" gives both rooms layer 2; names after the colon are not
  // read.
  const layers = lines?.matchAll(/^(\d+)\. ([^:\n]+)/gm) ?? [];
  return Object.fromEntries(
    [...layers].flatMap(([, line, names = '']) =>
      [...names.matchAll(/`([^`]+)`/g)].map(([, room]) => [room, Number(line)]),
    ),
  );
}

const layers = readLayers();

/** "modules" holds two rooms of different layers. */
const roomOf = (file: string) => /^(modules\/)?[^/.]+/.exec(path.relative(source, file))?.[0] ?? '';

function importsOf(file: string): string[] {
  const texts = readFileSync(file, 'utf8').matchAll(
    /(?:\bfrom|\bimport|\bimport\(|\brequire\()\s*'([^']+)'/g,
  );
  // Only aliased and relative imports become paths; packages are dropped.
  return [...texts].flatMap(([, name = '']) => {
    if (name.startsWith('@/')) return [path.join(source, name.slice(2))];
    return name.startsWith('.') ? [path.join(path.dirname(file), name)] : [];
  });
}

const files = readdirSync(source, { recursive: true, encoding: 'utf8' })
  .filter((name) => /\.tsx?$/.test(name))
  .map((name) => path.join(source, name));

// Fails both for a room missing from the list and for a listed one without files.
test('every room has its place in the list of layers', () => {
  const rooms = new Set(files.map(roomOf));
  expect(Object.keys(layers).sort()).toEqual([...rooms].sort());
});

// An import from layer 3 to layer 1 fails, since 1 is less than 3; within a layer it passes.
test('no import points up', () => {
  const upward = files.flatMap((file) =>
    importsOf(file)
      .filter((target) => !path.relative(source, target).startsWith('..'))
      .filter((target) => (layers[roomOf(target)] ?? 0) < (layers[roomOf(file)] ?? 0))
      .map((target) => `${path.relative(root, file)} -> ${path.relative(source, target)}`),
  );
  expect(upward).toEqual([]);
});
