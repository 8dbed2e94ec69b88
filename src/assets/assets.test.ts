import { createHash } from 'node:crypto';
import { readdirSync, readFileSync } from 'node:fs';
import { join, relative } from 'node:path';
import { assets, convertCountryISO, countryCode, flags, pictureAt, teams } from '@/assets';
import { countryCodes } from './countryCodes';

const root = join(__dirname, '../..');

/** In tests a picture is a record that names its file. */
function filesBelow(tree: object, path = ''): [key: string, file: string][] {
  return Object.entries(tree).flatMap(([key, value]) => {
    const file: unknown = value.testUri;
    if (typeof file === 'string') return [[path + key, join(root, file.replace(/^(\.\.\/)+/, ''))]];
    return filesBelow(value, `${path}${key}.`);
  });
}

const pictures = filesBelow({ ...assets, animation: {}, teams });
const flagPictures = filesBelow(flags);

function alike(entries: [string, string][]): string[][] {
  const groups = new Map<string, string[]>();
  for (const [key, file] of entries) {
    const content = createHash('sha1').update(readFileSync(file)).digest('hex');
    groups.set(content, [...(groups.get(content) ?? []), key]);
  }
  return [...groups.values()].filter((keys) => keys.length > 1);
}

test('different keys show different pictures, but for the four that share one', () => {
  expect(pictures.length).toBeGreaterThan(600);
  expect(alike(pictures)).toEqual([
    ['general.ranking_header', 'general.ranking_image'],
    ['icons.colored.formazione', 'icons.colored.lineup'],
    ['icons.colored.scambio', 'icons.light.scambio'],
    ['icons.social.dark.google', 'icons.social.light.google'],
  ]);
  expect(assets.icons.colored.formazione).toBe(assets.icons.colored.lineup);
});

test('no picture lies about that no key names', () => {
  const named = new Set([...pictures, ...flagPictures].map(([, file]) => relative(__dirname, file)));
  const present = readdirSync(__dirname, { recursive: true, encoding: 'utf8' });
  const unnamed = present.filter((file) => /\.(png|webp|jpg|mp4)$/.test(file) && !named.has(file));
  expect(unnamed.sort()).toEqual([
    'logo/android_icon.png',
    'logo/app_icon.png',
    'logo/notification_icon.png',
  ]);
});

test('data finds a picture by its key, and nothing by any other text', () => {
  const { colored } = assets.icons;
  expect(pictureAt(colored, 'formazione')).toBe(colored.lineup);
  expect(['level_6', 'constructor', '', undefined].map((key) => pictureAt(colored, key))).toEqual(
    Array(4).fill(undefined),
  );
});

test.each([
  ['Italy', 'it'],
  ['GERMANY', 'de'],
  ['USA', 'us'],
  ['Northern Ireland', 'gb-nir'],
  ['Kosovo', 'xk'],
  ['åland islands', 'ax'],
  ["Cote D'Ivoire", 'ci'],
  ['cote d’ivoire', 'ci'],
  ['Lao People"S Democratic Republic', 'la'],
  ['Italy ', undefined],
  ['Atlantis', undefined],
  ['', undefined],
  [undefined, undefined],
])('country %p has the code %p', (name, code) => {
  expect(countryCode(name)).toBe(code);
  expect(convertCountryISO(name)).toBe(code ?? 'it');
});

test('every country of the table but one that is no more has a flag', () => {
  const without = Object.keys(countryCodes).filter((name) => !pictureAt(flags, countryCode(name)));
  expect(without).toEqual(['Netherlands Antilles']);
});
