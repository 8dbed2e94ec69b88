/** In px. */
const SMALLEST = 7;
/** The width of a bold letter, for each px of the font's size. */
const LETTER = 0.6;

/** The font's size for a tier's name: people name their own tiers, and no word should be broken in the middle. */
export function tierNameSize(name: string, width: number, usual: number): number {
  const longest = Math.max(...name.split(/[\s-]+/).map((word) => word.length));
  return Math.min(usual, Math.max(SMALLEST, Math.floor(width / (longest * LETTER))));
}
