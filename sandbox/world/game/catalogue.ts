/*
 * Lists the badges and structures of the game and turns ids into the items that answers carry.
 * Both lists are built once, with seeded ids that stay the same from run to run. `gameItem` looks
 * up a single id, while `itemsOf` resolves everything a manager owns and `wrappedItems` repacks
 * that result with the level beside each item.
 */
import type {
  BRVUserItem,
  GameItem,
  OwnedItem,
  StructureCategory,
  StructureType,
} from '@/store/records/game';
import { seededId } from '../random';
import { structureLevels } from './structureLevels';

interface Badge {
  item_id: string;
  level: number;
  /** Only found in rewards. */
  isHidden: boolean;
}

/** The first five can be had by everybody. */
export const badges: readonly Badge[] = [0, 0, 0, 0, 0, 1, 2, 3, 4].map((level, place) => ({
  item_id: seededId(`badge/${place}`),
  level,
  isHidden: level > 0,
}));

/**
 * The order of the keys in `structureLevels` carries over to `structures` and so to every list of
 * buildings.
 */
export const structureTypes = Object.keys(structureLevels) as StructureType[];

export type Structure = Required<Pick<GameItem, 'item_id' | 'name'>> &
  GameItem & { category: StructureCategory & { type: StructureType } };

/** From the lowest level of each type to the highest. */
export const structures: readonly Structure[] = structureTypes.flatMap((type) => {
  const { bonus_type, levels } = structureLevels[type];
  return levels.flatMap(({ items, name: levelName, bonus_value, recurring_price }, below) => {
    const level = below + 1;
    const category = { type, level, name: levelName, bonus_type, bonus_value, recurring_price };
    // The first item of a level has no place in its seed: `structure/stadium/1`, then
    // `structure/stadium/1/1`. Belongings refer to these ids, so reordering a level's items would
    // give a stored id another name.
    return items.map(([name, city, country], place) => ({
      item_id: seededId(`structure/${type}/${level}${place ? `/${place}` : ''}`),
      name,
      ...(city && { city, country }),
      category,
    }));
  });
});

/** What a new manager starts with. */
export const firstItems = (type: StructureType) =>
  structures.find(({ category }) => category.type === type && category.level === 1)?.item_id ?? '';

/**
 * Drops the dashes, which `badgePicture` allows for when it compares ids.
 */
const pictureOf = (origin: string, { item_id }: GameItem, folder: string) =>
  `${origin}/content/${folder}/webp/${item_id.replaceAll('-', '')}.webp`;

/** A badge or a structure as the app shows it, with its level. */
export function gameItem(item_id: string, origin: string): { level: number; item: GameItem } | undefined {
  const badge = badges.find((one) => one.item_id === item_id);
  if (badge) {
    const item = { item_id, item_type: 'badge', name: `Stemma di livello ${badge.level}` };
    return { level: badge.level, item: { ...item, url: pictureOf(origin, item, 'stemma') } };
  }
  const structure = structures.find((one) => one.item_id === item_id);
  // Neither a badge nor a structure: the caller has to deal with an unknown id.
  if (!structure) return undefined;
  const { category } = structure;
  return { level: category.level, item: { ...structure, url: pictureOf(origin, structure, category.type) } };
}

export interface Belongings {
  badge_id: string;
  structures: Record<StructureType, string>;
}

/**
 * Filtering the catalogue gives its order, not that in which the manager's record names the types.
 * Ids that match nothing drop out silently, and `badge` may be undefined.
 */
function owned({ badge_id, structures: chosen }: Belongings) {
  const badge = badges.find(({ item_id }) => item_id === badge_id);
  return { badge, buildings: structures.filter(({ item_id }) => Object.values(chosen).includes(item_id)) };
}

/** As the manager's own record lists them. */
export function itemsOf(belongings: Belongings, origin: string): BRVUserItem[] {
  // A badge carries its level in `itemUsers`, a building in its `category`; `wrappedItems` relies
  // on this difference.
  const { badge, buildings } = owned(belongings);
  return [
    ...(badge ? [{ item_id: badge.item_id, item_type: 'badge', itemUsers: { level: badge.level } }] : []),
    ...buildings.map((item) => ({ ...item, url: pictureOf(origin, item, item.category.type) })),
  ];
}

/** As matches and rankings carry them. */
export const wrappedItems = (belongings: Belongings, origin: string): OwnedItem[] =>
  itemsOf(belongings, origin).map(({ itemUsers, ...item }) => ({
    item_id: item.item_id,
    level: itemUsers?.level ?? item.category?.level ?? 0,
    item,
  }));
