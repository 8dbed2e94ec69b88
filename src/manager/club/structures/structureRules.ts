import type { StructureLevel } from '@/api/game/structures';
import { settings } from '@/settings';

export type StructureItem = StructureLevel['items'][number];

export interface PricedLevel extends StructureLevel {
  /** With the lower levels that the manager lacks; absent for a level that he has bought. */
  cumulatedPrice?: number;
}

const isPurchased = ({ users }: StructureLevel) => Boolean(users?.[0]?.user_category?.purchased);

/** The lowest level of all belongs to everybody. */
export const isOwned = (level: StructureLevel) => level.level === 0 || isPurchased(level);

export const isFound = ({ itemUsers }: StructureItem) => Boolean(itemUsers?.[0]?.unlocked);

/** The levels from the lowest to the highest, with what each would cost now. */
export function pricedLevels(levels: readonly StructureLevel[]): PricedLevel[] {
  let missing = 0;
  return [...levels]
    .sort((one, other) => one.level - other.level)
    .map((level) => {
      if (isPurchased(level)) return level;
      missing += level.price;
      return { ...level, cumulatedPrice: missing };
    });
}

export type Builder = 'manager' | 'creator' | 'freeCreator';

const freeCreators: readonly string[] = settings.freeCreatorIds;

export function builderOf(creator_id: string | null | undefined): Builder {
  if (!creator_id) return 'manager';
  return freeCreators.includes(creator_id) ? 'freeCreator' : 'creator';
}

export interface Question {
  level: PricedLevel;
  /** Absent for whichever the game will give. */
  item?: StructureItem;
  builder: Builder;
  medals: number;
  credits: number;
  /** A creator has chosen the item and learnt that he has to buy its level first. */
  wantsLevel?: boolean;
}

export type Answer = 'select' | 'notFound' | 'fewMedals' | 'buy' | 'fewCredits';

/** What somebody who taps on a structure can do about it. */
export function answerTo({ level, item, builder, medals, credits, wantsLevel }: Question): Answer {
  const needed = level.condition_value ?? 0;
  if (item && !wantsLevel) {
    const found = isFound(item) || builder === 'creator';
    const isOffered = builder !== 'manager' || isOwned(level);
    if (isOffered) return found ? 'select' : 'notFound';
    if (!found && medals >= needed) return 'notFound';
  }
  if (medals < needed) return 'fewMedals';
  return (level.cumulatedPrice ?? 0) <= credits ? 'buy' : 'fewCredits';
}
