import { readAgain } from '@/api/cachedReply';
import { generalApi } from '@/api/main/generalApi';
import { notifyRooms } from '@/modules/shared/asta/league/notifyRooms';
import { isMine } from '@/modules/shared/asta/selectors';
import type { Fantaleague } from '@/store/records/auctions';
import { store } from '@/store/store';

interface Choice {
  league: Fantaleague;
  invitation_id: string;
  fantateam_id: string;
  /** Who joins. */
  user_id: string;
}

export type JoinOutcome = 'joined' | 'taken' | 'failed';

export const ownTeam = ({ fantateams = [] }: Fantaleague, uid?: string) =>
  fantateams.find(({ user_id }) => isMine(user_id, uid));

export const freeTeams = ({ fantateams = [] }: Fantaleague) =>
  fantateams.filter(({ user_id }) => user_id == null);

/**
 * Takes a free team. Friends may tap the same one, and an answer may get lost on its way: then the league itself tells
 * how things stand.
 */
export async function joinTeam({ league, ...choice }: Choice): Promise<JoinOutcome> {
  const { joinFantateam, getFantaleagueByInvitation } = generalApi.endpoints;
  const { invitation_id, fantateam_id, user_id } = choice;
  try {
    await store.dispatch(joinFantateam.initiate(choice, { track: false })).unwrap();
  } catch {
    const present = await readAgain(getFantaleagueByInvitation, { invitation_id }).catch(() => league);
    const isStillFree = freeTeams(present).some((team) => team.fantateam_id === fantateam_id);
    if (!ownTeam(present, user_id)) return isStillFree ? 'failed' : 'taken';
  }
  notifyRooms(league);
  return 'joined';
}
