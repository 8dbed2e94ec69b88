type Random = () => number;

export function pick<Item>(items: readonly Item[], random: Random): Item | undefined {
  return items[Math.floor(random() * items.length)];
}

/** The heavier an item, the likelier it is. */
export function pickWeighted<Item>(items: readonly Item[], weight: (item: Item) => number, random: Random) {
  const weights = items.map(weight);
  let left = random() * weights.reduce((sum, one) => sum + one, 0);
  return items.find((_, place) => {
    left -= weights[place] ?? 0;
    return left < 0;
  });
}

/** How often something happens that happens `mean` times on average. */
export function drawCount(mean: number, random: Random): number {
  const end = Math.exp(-mean);
  let count = 0;
  for (let chance = random(); chance > end; chance *= random()) count += 1;
  return count;
}
