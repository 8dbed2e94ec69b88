/*
 * Turns the groups of drawings into the source text of a TypeScript module. `registry` first
 * builds a nested tree from the folder names, with `branch` creating levels and `fileOf` finding
 * paths, then `print` writes the tree out recursively. Only names and formats are read; no picture
 * is drawn.
 */
import type { Drawings } from './drawing';

type Tree = { [key: string]: Tree | string };

const header = `import type { Animation, Picture } from './types';

// Written by \`npm run artwork\` from scripts/artwork: change the drawings there, never this file.
`;

function fileOf(folder: string, key: string, groups: Record<string, Drawings>): string {
  const drawing = groups[folder]?.[key];
  if (drawing === undefined) throw new Error(`No drawing for ${folder}/${key}`);
  if (typeof drawing !== 'string') return `./${folder}/${key}.${drawing.format}`;
  const slash = drawing.lastIndexOf('/');
  // Follows a reference until it reaches a real drawing: `icons/colored/scambio` becomes folder
  // `icons/colored` and key `scambio`. A chain of references must therefore end at a drawing.
  return fileOf(drawing.slice(0, slash), drawing.slice(slash + 1), groups);
}

function branch(tree: Tree, path: string[]): Tree {
  return path.reduce((parent, name) => {
    const child = parent[name] ?? {};
    if (typeof child === 'string') throw new Error(`${name} is both a picture and a group`);
    parent[name] = child;
    return child;
  }, tree);
}

function print(tree: Tree, indent: string): string {
  const lines = Object.entries(tree).map(([key, value]) => {
    const name = /^\w+$/.test(key) ? key : `'${key}'`;
    if (typeof value !== 'string') return `${indent}${name}: {\n${print(value, `${indent}  `)}${indent}},\n`;
    const file = value.endsWith('.json')
      ? `(() => import('${value}')) as Animation`
      : `require('${value}') as Picture`;
    return `${indent}${name}: ${file},\n`;
  });
  return lines.join('');
}

/** The source of the module that names every file, a constant for `assets`, one for `flags`, one for `teams`. */
export function registry(groups: Record<string, Drawings>): string {
  const tree: Tree = { assets: {} };
  for (const [folder, drawings] of Object.entries(groups)) {
    const path = folder.split('/');
    // `flags` and `teams/shirts` start constants of their own, while `icons/light` goes below
    // `assets`.
    const parent = branch(tree, ['flags', 'teams'].includes(path[0] ?? '') ? path : ['assets', ...path]);
    for (const key of Object.keys(drawings).sort()) parent[key] = fileOf(folder, key, groups);
  }
  const constants = Object.entries(tree).map(
    ([name, content]) => `\nexport const ${name} = {\n${print(content as Tree, '  ')}};\n`,
  );
  return header + constants.join('');
}
