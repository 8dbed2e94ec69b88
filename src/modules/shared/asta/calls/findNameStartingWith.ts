const alphabet = [...'ABCDEFGHIJKLMNOPQRSTUVWXYZ'];

/** The list's first name under this letter, else under the next letter that has one; after Z comes A. */
export function findNameStartingWith<Player extends { name: string }>(
  players: readonly Player[],
  letter: string,
): Player | undefined {
  const start = Math.max(0, alphabet.indexOf(letter.toUpperCase()));
  for (const initial of [...alphabet.slice(start), ...alphabet.slice(0, start)]) {
    const found = players.find(({ name }) => name.toUpperCase().startsWith(initial));
    if (found) return found;
  }
  return undefined;
}
