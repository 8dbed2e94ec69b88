import type { CachePatch, PatchCheck } from './endpoint';

type Fields = Record<string, unknown>;

interface Patch extends CachePatch {
  /** Whom the checks "is_me" and "is_not_me" mean. */
  userId?: string;
}

/**
 * The cached value as the patch makes it; the same object when it changes nothing. What it changes is copied
 * deep, so neither the earlier value nor the caller's data are shared with the cache.
 */
export function updateDraft(cached: unknown, patch: Patch, data: unknown): unknown {
  const { type, findKeys = [] } = patch;

  if (type === 'replace') return isReplaced(cached, patch, data) ? structuredClone(data) : cached;

  if (!Array.isArray(cached)) {
    if (type === 'update') return merge(cached, data);
    if (type !== 'update_or_add') return cached;
    return matches(cached, data, findKeys) ? merge(cached, data) : structuredClone(data);
  }

  if (type === 'add') return [...cached, structuredClone(data)];
  const index = cached.findIndex((row) => matches(row, data, findKeys));
  if (index < 0) return type === 'update_or_add' ? [...cached, structuredClone(data)] : cached;
  if (type === 'delete') return cached.filter((_, place) => place !== index);
  return cached.map((row, place) => (place === index ? merge(row, data) : row));
}

function matches(row: unknown, data: unknown, findKeys: readonly string[]): boolean {
  return findKeys.every((key) => (row as Fields | null)?.[key] === (data as Fields)[key]);
}

function merge(row: unknown, data: unknown): unknown {
  return structuredClone({ ...(row as Fields), ...(data as Fields) });
}

function isReplaced(cached: unknown, { checks = [], userId }: Patch, data: unknown): boolean {
  if (checks.length === 0) return true;
  return checks.some(({ key, constraint, val }) =>
    isCheckTrue((data as Fields)[key], constraint, val ?? (cached as Fields | null)?.[key], userId),
  );
}

export function isCheckTrue(
  value: unknown,
  constraint: PatchCheck['constraint'],
  reference: unknown,
  userId?: string,
): boolean {
  switch (constraint) {
    case 'gt':
      return (value as number) > (reference as number);
    case 'e':
      return value === reference;
    case 'd':
      return value !== reference;
    case 'is_me':
      return value === userId;
    case 'is_not_me':
      return value !== userId;
    default:
      return false;
  }
}
