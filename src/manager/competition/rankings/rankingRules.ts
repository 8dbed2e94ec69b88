import type { RankingRow } from '@/api/game/rankings';
import type { Friendship } from '@/store/records/game';

export interface Ranked {
  /** From 1, among all managers. */
  position: number;
  row: RankingRow;
}

/** By points. Among equals the user comes first, and everybody else as received. */
export function sortRanking(rows: readonly RankingRow[], user_id?: string): Ranked[] {
  const isOwn = ([id]: RankingRow) => Number(id === user_id);
  return [...rows]
    .sort((one, other) => other[1] - one[1] || isOwn(other) - isOwn(one))
    .map((row, place) => ({ row, position: place + 1 }));
}

export const creatorsOf = (ranking: readonly Ranked[]) => ranking.filter(({ row }) => row[6]);

/** The user and his friends. */
export function friendsOf(
  ranking: readonly Ranked[],
  friendships: readonly Friendship[],
  user_id?: string,
): Ranked[] {
  const accepted = friendships.filter(({ status }) => status === 'accepted');
  const friends = new Set(
    accepted.map(({ user_one, user_two }) => (user_one === user_id ? user_two : user_one)),
  );
  return ranking.filter(({ row: [id] }) => id === user_id || friends.has(id));
}
