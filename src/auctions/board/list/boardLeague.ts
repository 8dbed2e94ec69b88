import type { Fantateam, FindFantaLeague } from '@/store/records/auctions';

/** An announcement, and whether the person is one of the league's members. */
export interface BoardLeague extends FindFantaLeague {
  isIscritto: boolean;
}

export type Member = Fantateam & { user_id: string };

const isTaken = (team: Fantateam): team is Member => Boolean(team.user_id);

export const nameOf = ({ fantaleague, name }: FindFantaLeague): string =>
  fantaleague?.fantaleague_name || name || '-';

export const teamsOf = ({ fantaleague }: FindFantaLeague): Fantateam[] => fantaleague?.fantateams ?? [];

export const membersOf = (league: FindFantaLeague): Member[] => teamsOf(league).filter(isTaken);

export const isMemberOf = (league: FindFantaLeague, uid: string): boolean =>
  membersOf(league).some(({ user_id }) => user_id === uid);

/** Until its organiser closes it or its teams are taken. */
export function takesMembers(league: FindFantaLeague): boolean {
  const places = league.num_teams || teamsOf(league).length;
  return !league.confirmed && membersOf(league).length < places;
}
