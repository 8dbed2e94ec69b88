import { createHash } from 'node:crypto';
import { settings } from '../settings';

function digest(name: string): Buffer {
  return createHash('sha256').update(`${settings.worldSeed}/${name}`).digest();
}

/** A UUID that depends on the seed and the name alone: whatever else joins the world, it stays. */
export function seededId(name: string): string {
  const hex = digest(name).toString('hex');
  return `${hex.slice(0, 8)}-${hex.slice(8, 12)}-4${hex.slice(13, 16)}-a${hex.slice(17, 20)}-${hex.slice(20, 32)}`;
}

/** Numbers from 0 up to 1, the same row of them for the same name. */
export function seededRandom(name: string): () => number {
  const perDigest = 8;
  let drawn = 0;
  let pool = digest(name);
  return () => {
    const place = drawn % perDigest;
    if (drawn > 0 && place === 0) pool = digest(`${name}/${drawn}`);
    drawn += 1;
    return pool.readUInt32BE(place * 4) / 2 ** 32;
  };
}

export function shuffled<Item>(items: readonly Item[], random: () => number): Item[] {
  return items
    .map((item) => ({ item, place: random() }))
    .sort((a, b) => a.place - b.place)
    .map(({ item }) => item);
}
