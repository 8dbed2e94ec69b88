/** A row's value in the column or under the key of that name; null counts as absent. */
export function fieldOf(row: object, name: string): unknown {
  return (row as Record<string, unknown>)[name] ?? undefined;
}

/** The smaller of two figures, or of two texts, comes first. */
export function compareFields<Value extends string | number>(one: Value, other: Value): number {
  return Number(one > other) - Number(one < other);
}
