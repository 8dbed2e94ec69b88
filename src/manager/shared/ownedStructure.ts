import type { BRVUserItem, StructureType } from '@/store/records/game';

/** The one that a manager has chosen to stand for his club. */
export const ownedStructure = (items: readonly BRVUserItem[] | undefined, type: StructureType) =>
  items?.find(({ category }) => category?.type === type);
