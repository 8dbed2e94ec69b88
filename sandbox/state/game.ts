import type { BRVConfirmation } from '@/api/game/challenges';
import type { BRVScout, BRVTrainingSession } from '@/api/game/development';
import type { FriendlyMatchRequest } from '@/api/game/friends';
import type { BRVLineup, BRVMatch, BRVRosterEntry, Friendship, StructureType } from '@/store/records/game';
import type { Belongings } from '../world/game/catalogue';

type StoredFriendship = Required<Pick<Friendship, 'friendship_id'>> &
  Omit<Friendship, 'user_one_info' | 'user_two_info'>;

export interface Transfer {
  /** The match day. */
  day: number;
  old_player: string;
  new_player: string;
}

export interface StoredReward {
  reward_id: string;
  /** Of a badge or a structure. */
  item_id: string;
}

export interface StoredPack {
  id: string;
  /** Their `player_id`s. */
  players: string[];
}

/** To a friendly match on one match day. */
interface StoredChallenge extends Omit<FriendlyMatchRequest, 'user_request_info'> {
  day: number;
}

/** One level of a quest that the manager has, or had. Times are in ms. */
export interface StoredQuest {
  quest_id: string;
  level: number;
  begun_at: number;
  /** How far the manager had come by then, where that does not count; 0 if absent. */
  begun_with?: number;
  completed_at?: number;
  redeemed_at?: number;
  replaced_at?: number;
}

/** Somebody who plays the manager game: a person, a creator or nobody at all. */
export interface Manager extends Belongings {
  user_id: string;
  /** Of those who have no account. */
  name?: string;
  /** In ms. */
  created_at: number;
  /** In the order in which it was sent. */
  roster: BRVRosterEntry[];
  lineup: BRVLineup;
  max_credits: number;
  /** What he has paid for anything but his roster, less what he has gained on players. */
  otherCosts?: number;
  points: number;
  /** The last match day that changed his points, and by how much. */
  gains?: { day: number; points: number };
  /** Badges that he has found. */
  foundBadges: string[];
  /** Structures that he has found, beyond those that everybody starts with. */
  foundStructures?: string[];
  /** The highest level of each structure that he has paid for; at first he has only the lowest. */
  ownedLevels?: Partial<Record<StructureType, number>>;
  /** Still to be opened, the oldest first. */
  rewards?: StoredReward[];
  packs?: StoredPack[];
  /** The beaten creators' `expert_id`s. */
  medals: string[];
  acceptedEvents: string[];
  /** In the order in which they were made. */
  transfers?: Transfer[];
  /** The `player_id`s of his collection: found by scouts and in packs. */
  unlockedPlayers?: string[];
  /** The latest is last. */
  scouts?: BRVScout[];
  /** The latest that has ended. */
  training?: BRVTrainingSession;
  /** What he keeps for the next season, in its places. */
  renewals?: (BRVConfirmation | null)[];
  quests?: StoredQuest[];
  /** The place of the option that he has taken, by match day. */
  choices?: Record<string, number>;
}

/** Ten managers of one division, who play a stage among themselves. */
export interface Group {
  /** 1 is the top division. */
  division: number;
  /** User ids. */
  members: string[];
}

export type StoredMatch = Omit<BRVMatch, 'team_home_info' | 'team_away_info'>;

export const emptyGame = () => ({
  managers: {} as Record<string, Manager>,
  /** The groups of each stage, by its first match day. */
  stages: {} as Record<string, Group[]>,
  matches: [] as StoredMatch[],
  friendships: [] as StoredFriendship[],
  challenges: [] as StoredChallenge[],
  /** What people got for having many friends, by account id. */
  friendCredits: {} as Record<string, number>,
  /** Who has joined, by the prize room's id. Beside them some play for whom the game plays. */
  roomMembers: {} as Record<string, string[]>,
  /** What people got for allowing notifications, by account id. */
  notificationCredits: {} as Record<string, number>,
});
