export type StyleRecord = Record<string, unknown>;

/** Plain records and lists. Animated values and other instances count as values. */
export function isRecord(value: unknown): value is StyleRecord {
  if (typeof value !== 'object' || value === null) return false;
  if (Array.isArray(value)) return true;
  const prototype = Object.getPrototypeOf(value);
  return prototype === Object.prototype || prototype === null;
}

/**
 * The deep merge of the records among the arguments, later ones winning. Lists inside become records
 * keyed by index, which `processStyle` turns back; `transform` lists are taken whole.
 */
export function mergeObjects(...sources: unknown[]): StyleRecord {
  const merged: StyleRecord = {};
  for (const source of sources) {
    if (!isRecord(source)) continue;
    for (const [key, value] of Object.entries(source)) {
      merged[key] = isRecord(value) && key !== 'transform' ? mergeObjects(merged[key], value) : value;
    }
  }
  return merged;
}
