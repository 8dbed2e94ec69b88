import { capitalizeFirstLetter } from '@/i18n/capitalizeFirstLetter';
import type { CardPlayer } from './CardPlayer';

/** As a card writes it; a star marks a player who has left his club. */
export function cardName({ name, team, team_name_short, type }: CardPlayer): string {
  const hasLeft = !(team || team_name_short || type);
  return `${capitalizeFirstLetter((name || 'Nome').toLowerCase())}${hasLeft ? '*' : ''}`;
}

/** Of bold letters, as a share of their size; the first that fits counts. */
const letterWidths: readonly [letters: RegExp, width: number][] = [
  [/[ .'’*ijlI-]/u, 0.32],
  [/[frt]/u, 0.4],
  [/[MWmw]/u, 0.88],
  [/[EFJLSTZ]/u, 0.68],
  [/\p{Lu}/u, 0.76],
  [/./u, 0.6],
];

const SMALLEST = 8;

/** Between a name and either edge of its strip, in px. */
export const NAME_MARGIN = 3;

/** The size in px, `largest` at most, at which a bold text stands in a line so wide. */
export function fittingFontSize(text: string, width: number, largest: number): number {
  const widths = [...text].map((letter) => letterWidths.find(([letters]) => letters.test(letter))?.[1] ?? 1);
  const fitting = width / widths.reduce((sum, letter) => sum + letter, 0);
  return Math.max(SMALLEST, Math.min(largest, Math.floor(fitting * 2) / 2));
}

/** Below this size a name of several words rather takes two lines. */
const COMFORTABLE = 10;

export function fittingLabel(
  text: string,
  width: number,
  largest: number,
): { fontSize: number; maxLines: number } {
  const inOneLine = fittingFontSize(text, width, largest);
  const words = text.match(/[^ -]+-?/gu) ?? [];
  if (inOneLine >= COMFORTABLE || words.length < 2) return { fontSize: inOneLine, maxLines: 1 };
  const sizes = words.map((word) => fittingFontSize(word, width, largest));
  return { fontSize: Math.min(...sizes), maxLines: 2 };
}
