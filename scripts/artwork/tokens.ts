import { type Drawings, picture } from './drawing';
import { svg } from './paint';

/** A mirrored pattern of five by five squares; each number below 32,768 gives another one. */
function pattern(index: number): string {
  const bits = (index * 10_923 + 12_373) % 32_768;
  const squares = Array.from({ length: 15 }, (_, at) => {
    if (!((bits >> at) & 1)) return '';
    const [column, row] = [at % 3, Math.floor(at / 3)];
    return [column, 4 - column].map((x) => `M${2 + x * 2} ${2 + row * 2}h2v2h-2z`).join('');
  });
  return squares.join('');
}

/** Plain tiles, no two alike, for names that have no drawing of their own yet. */
export function tokens(names: string, colour: string, format: 'png' | 'webp' | 'jpg' = 'png'): Drawings {
  const tile = (index: number) =>
    svg(
      14,
      14,
      `<rect width="14" height="14" rx="3" fill="${colour}"/><path d="${pattern(index)}" fill="#F4F2FF"/>`,
    );
  const keys = names.trim().split(/\s+/);
  return Object.fromEntries(keys.map((key, index) => [key, picture(tile(index), 84, format)]));
}
