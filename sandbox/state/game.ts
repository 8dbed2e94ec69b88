import type { FriendlyMatchRequest } from '@/api/game/friends';
import type { BRVLineup, BRVMatch, BRVRosterEntry, Friendship } from '@/store/records/game';
import type { Belongings } from '../world/game/catalogue';

type StoredFriendship = Required<Pick<Friendship, 'friendship_id'>> &
  Omit<Friendship, 'user_one_info' | 'user_two_info'>;

/** To a friendly match on one match day. */
interface StoredChallenge extends Omit<FriendlyMatchRequest, 'user_request_info'> {
  day: number;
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
  points: number;
  /** The last match day that changed his points, and by how much. */
  gains?: { day: number; points: number };
  /** Badges that he has found. */
  foundBadges: string[];
  /** The beaten creators' `expert_id`s. */
  medals: string[];
  acceptedEvents: string[];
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
