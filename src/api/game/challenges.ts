import type { StructureType } from '@/store/records/game';
import { rowsTagged } from '../endpoint';
import { list, listOf, orEmpty, places, present, record } from '../replies';
import type { GameTag } from '../tags';
import { type RankingRow, ranking } from './rankings';

export const challengeNames = {
  GET_BRV_CONFIRMATIONS: 'getBrvConfirmations',
  UPSERT_BRV_CONFIRMATION: 'upsertBrvConfirmation',
  GET_BRV_CHOICE_USER: 'getBrvChoiceUser',
  UPDATE_CHOICE: 'updateChoice',
  GET_USER_QUESTS: 'getUserQuests',
  REDEEM_QUEST: 'redeemQuest',
  REPLACE_QUEST: 'replaceQuest',
  GET_PRIZE_ROOMS: 'getPrizeRooms',
  JOIN_ROOM: 'joinRoom',
  GET_ROOM_RANKING: 'getRoomRanking',
} as const;

/** What the manager keeps for the next season. */
export interface BRVConfirmation {
  type: 'player' | StructureType;
  /** A player's id, or the structure's type again. */
  object_id: string;
  /** In credits. */
  renew?: number;
}

/** One of the things that a match day lets the manager choose from. Titles and descriptions are text keys. */
export interface ChoiceOption {
  title: string;
  description: string;
  type: string;
  /** Fills "{{value}}" in the description. */
  category_bonus_value?: number | string;
  img?: string;
  /** Present and highest level of what the option improves. */
  category_level?: number;
  category_level_max?: number;
  /** On top of the choice's own cost. */
  price?: number;
}

type ChosenOption = ChoiceOption & { index: number };

export interface BRVChoice {
  choice_id: string;
  day: number;
  choice_data: {
    /** A reward is the one option there is. */
    type: 'choice' | 'reward';
    title: string;
    description: string;
    img: string;
    credits_cost?: number;
    choices: ChoiceOption[];
  };
  choice_selected?: ChosenOption | null;
  choice_text?: string | null;
}

/** One level of a quest. */
export interface BRVUserQuest {
  quest_id: string;
  level: number;
  progress: number;
  completed_at?: string | null;
  redeemed_at?: string | null;
  replaced_at?: string | null;
  /** From when another quest may take its place. */
  replaceable_at?: string | null;
  /** Title and description are text keys. */
  brv_quest: {
    id: string;
    image: string;
    title: string;
    description: string;
    levels: {
      level: number;
      reward_type: string;
      reward_quantity: number;
      /** The progress that completes the level. */
      stack_required: number;
      difficulty?: number;
    }[];
  };
}

/** A competition for prizes over some match days. Names are text keys. */
export interface PrizeRoom {
  id: string;
  /** A manager can be in one room of each type. */
  type: 'general' | 'creator';
  name: string;
  image_url: string;
  image_prize_url: string;
  user_count?: number;
  start_day: number;
  end_day: number;
  is_joined?: boolean;
  prizes: { position_min: number; position_max?: number; name: string; image_url: string }[];
}

type QuestKey = Pick<BRVUserQuest, 'quest_id' | 'level'>;

/** Beside the credits, by the option's type. */
const whatChoicesChange: Readonly<Record<string, GameTag[] | undefined>> = {
  EXTRA_PACKS: ['BRVPacks'],
  RANDOM_FACILITY_UPGRADE: ['Structures'],
};

const { query, mutation } = rowsTagged<GameTag>();

export const challengeEndpoints = {
  [challengeNames.GET_BRV_CONFIRMATIONS]: query<void, (BRVConfirmation | null)[]>({
    url: '/get-brv-confirmations',
    reply: orEmpty(places),
    tags: ['BRVConfirmations'],
  }),
  /** Takes all places, the empty ones as null, with whatever else the app keeps in them. */
  [challengeNames.UPSERT_BRV_CONFIRMATION]: mutation<(BRVConfirmation | null)[]>({
    url: '/upsert-brv-confirmation',
    invalidatesTags: ['BRVConfirmations'],
  }),
  [challengeNames.GET_BRV_CHOICE_USER]: query<void, BRVChoice[]>({
    url: '/get-brv-choice-user',
    reply: orEmpty(listOf(record({ choice_data: present }))),
    tags: ['BRVChoice'],
  }),
  [challengeNames.UPDATE_CHOICE]: mutation<{ choice_id: string; choice: ChosenOption }>({
    url: '/update-brv-choice-user',
    invalidatesTags: (_reply, _error, { choice }) => [
      'BRVChoice',
      'Credits',
      'BRVInfo',
      ...(whatChoicesChange[choice.type] ?? []),
    ],
  }),
  [challengeNames.GET_USER_QUESTS]: query<void, BRVUserQuest[]>({
    url: '/get-user-quests',
    reply: orEmpty(listOf(record({ brv_quest: present }))),
    tags: ['Quests'],
  }),
  [challengeNames.REDEEM_QUEST]: mutation<QuestKey>({
    url: '/redeem-quest',
    invalidatesTags: ['Quests', 'BRVPacks'],
  }),
  [challengeNames.REPLACE_QUEST]: mutation<QuestKey>({ url: '/replace-quest', invalidatesTags: ['Quests'] }),
  [challengeNames.GET_PRIZE_ROOMS]: query<void, PrizeRoom[]>({
    url: '/get-prize-rooms',
    reply: listOf(record({ prizes: orEmpty(list) })),
    tags: ['PrizeRooms'],
  }),
  [challengeNames.JOIN_ROOM]: mutation<{ roomId: string }>({
    url: '/join-prize-room',
    invalidatesTags: ['PrizeRooms'],
  }),
  [challengeNames.GET_ROOM_RANKING]: query<{ room_id: string }, RankingRow[]>({
    url: '/get-room-ranking',
    reply: ranking,
  }),
};
