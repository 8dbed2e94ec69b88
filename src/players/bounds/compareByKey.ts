/** Sorts by one field, texts by their characters' codes; an absent value is level with every other. */
export function compareByKey<Item>(a: Item, b: Item, key: keyof Item, ascending: boolean): 1 | -1 | 0 {
  const left = a[key];
  const right = b[key];
  if (left == null || right == null) return 0;
  if (left > right) return ascending ? 1 : -1;
  if (left < right) return ascending ? -1 : 1;
  return 0;
}
