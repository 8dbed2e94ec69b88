const LETTERS_OR_DIGITS = /\p{L}+|\p{N}+/gu;
const FIGURES_AND_SIGNS = /\p{L}+|\+?\p{N}+(?:[.,]\p{N}+)?|[%≥]/gu;

/** Letters and digits alone, without accents or apostrophes: "% Dentro l'Età >= 6.5" gives "Dentro Leta 6 5". */
export const startCase = (text: string) => wordsOf(text, LETTERS_OR_DIGITS);

/** The same for a statistic, which keeps the signs that tell it from others: "% voto >= 6,5" gives "% Voto ≥ 6,5". */
export const statisticCase = (text: string) =>
  // No line ends between a sign and its figure.
  wordsOf(text.replace('>=', '≥'), FIGURES_AND_SIGNS).replace('≥ ', '≥\u00a0');

function wordsOf(text: string, kept: RegExp): string {
  const plain = text
    .toLowerCase()
    .normalize('NFD')
    .replace(/[\p{M}'’]/gu, '');
  const words = plain.match(kept) ?? [];
  return words.map((word) => word.charAt(0).toUpperCase() + word.slice(1)).join(' ');
}
