type Maybe<Value> = Value | null | undefined;

/**
 * Where a value stands between two bounds, from 0 to 1 or from `low` to `high`. Bounds may be the wrong way
 * round: then less is more. Equal bounds give 0 and an absent bound gives nothing.
 */
export function normalize(
  value: Maybe<number>,
  min: Maybe<number>,
  max: Maybe<number>,
  decimals = 0,
  low = 0,
  high = 1,
): number | undefined {
  if (min == null || max == null) return undefined;
  if (min === max) return 0;
  const scaled = (((value ?? 0) - min) * (high - low)) / (max - min) + low;
  return Math.min(high, Math.max(low, Number(scaled.toFixed(decimals))));
}
