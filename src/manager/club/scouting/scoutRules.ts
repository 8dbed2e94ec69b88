import type { BRVScout, ScoutDirections } from '@/api/game/development';
import type { TextKey } from '@/i18n';
import type { BRVInfo } from '@/store/records/game';

export type DirectionKind = keyof ScoutDirections;

/** In the order in which a better scout learns to heed them. */
export const directionKinds: readonly DirectionKind[] = ['role', 'price', 'team'];

export const noDirections: ScoutDirections = { role: '', price: '', team: '' };

/** The one whose result the manager has not accepted yet. */
export const currentScout = (scouts: readonly BRVScout[]) => scouts.find(({ checked_date }) => !checked_date);

/** "result": he is back. "ended": he can be called back. */
export type ScoutPhase = 'none' | 'result' | 'running' | 'ended';

export function scoutPhase(scout: BRVScout | undefined, now: number): ScoutPhase {
  if (!scout) return 'none';
  if (scout.redeemed_date) return 'result';
  return Date.parse(scout.end_date) > now ? 'running' : 'ended';
}

export const scoutLevel = (info: Pick<BRVInfo, 'items'> | null) =>
  info?.items.find(({ category }) => category?.type === 'scout')?.category?.level ?? 0;

export const isOpenAt = (level: number, kind: DirectionKind) => directionKinds.indexOf(kind) < level;

const lengths = ['scouting_start_24', 'scouting_start_48', 'scouting_start_72', 'scouting_start_7'] as const;

/** How long the scout will be away. */
export function lengthKey(directions: ScoutDirections): TextKey {
  const count = directionKinds.filter((kind) => directions[kind]).length;
  return lengths[count] ?? 'scouting_start_24';
}

/** "100+" has no upper end. */
export function priceEnds(price: ScoutDirections['price']): { priceFrom?: string; priceTo?: string } {
  const [priceFrom, priceTo] = price.split('-');
  return { priceFrom, priceTo };
}
