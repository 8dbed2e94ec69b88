/*
 * Puts a structure's bonus into short text and gives the highest level of its type.
 */
import type { StructureCategory } from '@/store/records/game';

/**
 * A type that is not listed gets '+'.
 */
const signs: Readonly<Record<string, string | undefined>> = {
  match_points_home: '+',
  youth: 'U',
  points_factor: 'x',
};

/** What a structure brings, in a few characters. */
export const structureBonus = ({ bonus_type = '', bonus_value }: StructureCategory): string =>
  `${signs[bonus_type] ?? '+'}${bonus_value ?? ''}`;

export const maxLevel = ({ type }: Pick<StructureCategory, 'type'>): number => (type === 'stadium' ? 5 : 3);
