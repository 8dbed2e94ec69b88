export type Order = 'desc' | 'asc';

/** Rows by their value of a field; rows whose value is absent or empty are left out, later ones win. */
export function unwrap<Row>(
  rows: readonly Row[] | null | undefined,
  key: keyof NonNullable<Row>,
): Record<string, NonNullable<Row>> {
  const byKey: Record<string, NonNullable<Row>> = {};
  if (!Array.isArray(rows)) return byKey;
  for (const row of rows) {
    if (row?.[key]) byKey[String(row[key])] = row;
  }
  return byKey;
}

/** The rows whose field has that value, then the others, each in their order. */
export function setObjectAsFirst<Row, Key extends keyof Row>(
  rows: readonly Row[] | null | undefined,
  field: Key,
  value: Row[Key],
): Row[] | null {
  if (!rows) return null;
  const isFirst = (row: Row) => row[field] === value;
  return [...rows.filter(isFirst), ...rows.filter((row) => !isFirst(row))];
}

/** Compares by one field. "desc" puts the largest first and rows without a value last; "asc" is its reverse. */
export function getComparator<Key extends PropertyKey>(order: Order, key: Key) {
  type Row = { readonly [Name in Key]?: unknown };
  const descending = (one: Row, other: Row): number => {
    const [mine, theirs] = [one[key] as number | null | undefined, other[key] as number | null | undefined];
    if (mine == null || theirs == null) return Number(mine == null) - Number(theirs == null);
    if (mine === theirs) return 0;
    return mine > theirs ? -1 : 1;
  };
  return order === 'desc' ? descending : (one: Row, other: Row) => descending(other, one);
}

export function stableSort<Row>(rows: readonly Row[], compare: (one: Row, other: Row) => number): Row[] {
  return [...rows].sort(compare);
}

/** A list, or the values of a record, by a date: what changed last comes first, and what has none last. */
export function latestFirst<Row extends object>(
  rows: readonly Row[] | Readonly<Record<string, Row>>,
  date = 'updated_at' as keyof Row,
): Row[] {
  return Object.values<Row>(rows).sort(getComparator('desc', date));
}
