import { readFileSync } from 'node:fs';
import { SourceMap } from 'node:module';

/** Names the line of our own code that a stack of the bundle's leads to, or else the one that threw. */
export function createFaultPlace(bundle: string) {
  let map: SourceMap | undefined;

  return function faultPlace(stack = ''): string {
    // Large, and of no use while nothing goes wrong.
    map ??= new SourceMap(JSON.parse(readFileSync(`${bundle}.map`, 'utf8')));
    const places: string[] = [];
    for (const [, line, column] of stack.matchAll(/:(\d+):(\d+)\)?$/gm)) {
      const entry = map.findEntry(Number(line) - 1, Number(column) - 1);
      if ('originalSource' in entry) places.push(`${entry.originalSource}:${entry.originalLine + 1}`);
    }
    return places.find((place) => place.startsWith('/src/')) ?? places[0] ?? 'nowhere in the bundle';
  };
}
