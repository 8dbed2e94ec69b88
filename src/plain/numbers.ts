type Maybe<Value> = Value | null | undefined;

/** Rounds the number as it is stored, halves away from zero: 0.125 gives 0.13, but 1.005 gives 1. */
export function roundTo(value: number, decimals: number): number {
  const factor = 10 ** decimals;
  const scaled = value * factor;
  // Scaling may have moved a number next to a half onto it. Otherwise there is no need for the slow way.
  const isNextToHalf = Math.abs(scaled - Math.floor(scaled) - 0.5) <= Math.abs(scaled) * Number.EPSILON;
  return isNextToHalf ? Number(value.toFixed(decimals)) : Math.round(scaled) / factor;
}

/**
 * Where a value stands between two bounds, from 0 to 1 or, when both are given, from `low` to `high`. Bounds
 * may be the wrong way round: then less is more. Equal bounds give 0 and an absent bound gives nothing.
 */
export function normalize(
  value: Maybe<number>,
  min: number,
  max: number,
  decimals?: number,
  low?: number,
  high?: number,
): number;
export function normalize(
  value: Maybe<number>,
  min: Maybe<number>,
  max: Maybe<number>,
  decimals?: number,
  low?: Maybe<number>,
  high?: Maybe<number>,
): number | undefined;
export function normalize(
  value: Maybe<number>,
  min: Maybe<number>,
  max: Maybe<number>,
  decimals = 0,
  low?: Maybe<number>,
  high?: Maybe<number>,
): number | undefined {
  if (min == null || max == null) return undefined;
  if (min === max) return 0;
  const [from, to] = low == null || high == null ? [0, 1] : [low, high];
  const scaled = (((value ?? 0) - min) * (to - from)) / (max - min) + from;
  return Math.min(to, Math.max(from, roundTo(scaled, decimals)));
}

/** Some servers write figures as text. Whatever is no figure stays as it is. */
export function numberOf<Value>(value: Value): Value {
  if (typeof value !== 'string' || value.trim() === '') return value;
  const number = Number(value);
  return Number.isFinite(number) ? (number as Value) : value;
}
