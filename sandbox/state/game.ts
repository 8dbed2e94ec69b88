import type { Friendship } from '@/store/records/game';

type StoredFriendship = Required<Pick<Friendship, 'friendship_id'>> &
  Omit<Friendship, 'user_one_info' | 'user_two_info'>;

export const emptyGame = () => ({
  friendships: [] as StoredFriendship[],
  /** What people got for allowing notifications, by account id. */
  notificationCredits: {} as Record<string, number>,
});
