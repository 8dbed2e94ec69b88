import type { GameItem, StructureCategory, StructureType } from '@/store/records/game';
import { rowsTagged, withPatches } from '../endpoint';
import { list, listOf, orEmpty, present, record } from '../replies';
import type { GameTag } from '../tags';
import { unlessRefused } from './refusal';

export const structureNames = {
  GET_ACHIEVEMENTS: 'getAchievements',
  GET_MEDALS: 'getMedals',
  GET_PURCHASES_BY_CATEGORY: 'getPurchasesByCategory',
  SELECT_STRUCTURE: 'selectStructure',
  BUY_STRUCTURE: 'buyStructure',
  GET_REWARDS: 'getRewards',
  OPEN_REWARD: 'openReward',
  GET_UNLOCKED_BADGES: 'getUnlockedBadges',
  CHECK_NOTIFIC_ELIGIBILITY: 'checkNotificEligibility',
} as const;

/** Reached by whoever holds enough medals. */
export interface Achievement {
  type: string;
  level: number;
  name: string;
  url: string;
  /** The medals it takes. */
  condition_value: number;
}

export interface BRVMedal {
  /** The `expert_id` of the beaten creator. */
  medal_id: string;
  achieved?: boolean;
}

/** The catalogue's items say under `itemUsers[0]` whether the manager has found them. */
export interface StructureLevel extends StructureCategory {
  type: StructureType;
  /** Of this level alone. */
  price: number;
  /** The medals it takes. */
  condition_value?: number;
  /** The first element tells whether the manager owns the level. */
  users?: { user_category?: { purchased?: boolean } }[];
  items: (GameItem & { itemUsers?: { unlocked?: boolean }[] })[];
}

export interface BRVReward {
  reward_id: string;
  level: number;
  item?: GameItem;
}

/** A badge on offer; the first element of `itemUsers` is the manager's own copy. */
export interface BadgeOnOffer {
  item_id: string;
  /** "unknown" for a mere placeholder. */
  badge_id?: string;
  /** Hidden badges can be chosen once they are unlocked. */
  visibility: 'visible' | 'hidden';
  itemUsers?: { level: number; unlocked?: boolean; selected?: boolean }[];
}

interface StructureChoice {
  item_id: string;
  type: StructureType;
}

interface StructurePurchase extends Partial<StructureChoice> {
  type: StructureType;
  level: number;
  /** With the prices of the lower levels that the manager lacks. */
  price: number;
}

const { query, mutation } = rowsTagged<GameTag>();

export const structureEndpoints = withPatches(
  {
    [structureNames.GET_ACHIEVEMENTS]: query<void, Achievement[]>({ url: '/get-achievements', reply: list }),
    [structureNames.GET_MEDALS]: query<void, BRVMedal[]>({ url: '/get-medals', reply: orEmpty(list) }),
    [structureNames.GET_PURCHASES_BY_CATEGORY]: query<{ type: StructureType }, StructureLevel[]>({
      url: '/get-purchases-by-category',
      reply: listOf(record({ level: present, items: orEmpty(list) })),
      tags: ['Structures'],
    }),
    [structureNames.SELECT_STRUCTURE]: mutation<StructureChoice>({
      url: '/select-structure',
      invalidatesTags: ['BRVInfo', 'BRVMatches'],
    }),
    /** Without an `item_id` the server picks the item. It is in use at once, in the day's matches too. */
    [structureNames.BUY_STRUCTURE]: mutation<StructurePurchase, { item?: GameItem }>({
      url: '/buy-structure',
      invalidatesTags: unlessRefused('Structures', 'Credits', 'BRVInfo', 'BRVMatches'),
    }),
    [structureNames.GET_REWARDS]: query<void, BRVReward[]>({ url: '/get-rewards', reply: orEmpty(list) }),
    [structureNames.OPEN_REWARD]: mutation<Pick<BRVReward, 'reward_id'>>({
      url: '/open-reward',
      invalidatesTags: ['Badges', 'Structures'],
    }),
    [structureNames.GET_UNLOCKED_BADGES]: query<void, BadgeOnOffer[]>({
      url: '/get-badges',
      reply: list,
      tags: ['Badges'],
    }),
    /** Claims the credits promised to those who allow notifications. */
    [structureNames.CHECK_NOTIFIC_ELIGIBILITY]: mutation<void>({
      url: '/check-notif-eligibility',
      invalidatesTags: ['BRVInfo', 'Credits'],
    }),
  },
  {
    [structureNames.OPEN_REWARD]: [
      { function: structureNames.GET_REWARDS, type: 'delete', findKeys: ['reward_id'] },
    ],
  },
);
