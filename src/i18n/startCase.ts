/** Letters and digits alone, without accents or apostrophes: "% Dentro l'Età >= 6.5" gives "Dentro Leta 6 5". */
export function startCase(text: string): string {
  const plain = text
    .toLowerCase()
    .normalize('NFD')
    .replace(/[\p{M}'’]/gu, '');
  const words = plain.match(/\p{L}+|\p{N}+/gu) ?? [];
  return words.map((word) => word.charAt(0).toUpperCase() + word.slice(1)).join(' ');
}
