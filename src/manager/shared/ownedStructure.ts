import type { BRVMatch, BRVUserItem, StructureType } from '@/store/records/game';

/** The one that a manager has chosen to stand for his club. */
export const ownedStructure = (items: readonly BRVUserItem[] | undefined, type: StructureType) =>
  items?.find(({ category }) => category?.type === type);

/** The home side's stadium, as its own manager holds it. */
export const venueOf = (match: BRVMatch | undefined) =>
  match?.team_home_info?.userItems?.find(({ item }) => item.category?.type === 'stadium');
