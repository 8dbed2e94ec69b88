import { StyleSheet } from 'react-native';
import type { Palette } from '../theme/palette';
import { isRecord } from './mergeObjects';

/** Enough for every look on a few screens; moving figures in styles must not pile up. */
const MOST_REMEMBERED = 4000;

/**
 * Makes `build` run once for each distinct content of the properties named in `names`, which must be all
 * that it reads. The kit's boxes and texts are drawn by the thousand, in a few dozen looks.
 *
 * `stylesOf` names the styles in a result. They are registered with the platform when they are drawn a
 * second time: the browser keeps a rule for each registered value, and a moving width would leave thousands.
 */
export function remember<Props extends object, Result>(
  names: Readonly<Record<string, true>>,
  build: (palette: Palette, props: Props) => Result,
  stylesOf: (result: Result) => (object | undefined)[],
): (palette: Palette, props: Props) => Result {
  const byPalette = new WeakMap<Palette, Map<string, { result: Result; registered: boolean }>>();

  return (palette, props) => {
    const content = describeNamed(names, props);
    if (content === undefined) return build(palette, props);
    let looks = byPalette.get(palette);
    if (!looks) {
      looks = new Map();
      byPalette.set(palette, looks);
    }
    const known = looks.get(content);
    if (!known) {
      if (looks.size >= MOST_REMEMBERED) looks.clear();
      const result = build(palette, props);
      looks.set(content, { result, registered: false });
      return result;
    }
    if (!known.registered) {
      for (const style of stylesOf(known.result)) if (style) StyleSheet.create({ style });
      known.registered = true;
    }
    return known.result;
  };
}

function describeNamed(names: Readonly<Record<string, true>>, props: object): string | undefined {
  let content = '';
  for (const name in props) {
    if (names[name] !== true) continue;
    const value = describe(props[name as keyof typeof props]);
    if (value === undefined) return undefined;
    content += `${name}:${value}\n`;
  }
  return content;
}

/** Undefined for what has no comparable content, such as an animated value. */
function describe(value: unknown): string | undefined {
  if (typeof value === 'string') return `"${value}`;
  if (typeof value !== 'object' || value === null) return String(value);
  if (!isRecord(value)) return undefined;
  let content = Array.isArray(value) ? '[' : '{';
  for (const key in value) {
    const member = describe(value[key]);
    if (member === undefined) return undefined;
    content += `${key}:${member}\n`;
  }
  return `${content}}`;
}
