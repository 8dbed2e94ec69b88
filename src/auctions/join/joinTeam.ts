import { readAgain } from '@/api/cachedReply';
import { carriedOut } from '@/api/carriedOut';
import { GameRefusal } from '@/api/game/refusal';
import { generalApi } from '@/api/main/generalApi';
import { translation } from '@/i18n';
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

export const ownTeam = ({ fantateams = [] }: Fantaleague, uid?: string) =>
  fantateams.find(({ user_id }) => isMine(user_id, uid));

export const freeTeams = ({ fantateams = [] }: Fantaleague) =>
  fantateams.filter(({ user_id }) => user_id == null);

/** Takes a free team. Friends may tap the same one: who comes second is told that it was taken. */
export async function joinTeam({ league, ...choice }: Choice): Promise<void> {
  const { joinFantateam, getFantaleagueByInvitation } = generalApi.endpoints;
  const { invitation_id, fantateam_id, user_id } = choice;
  let present = league;
  async function isMember() {
    present = (await readAgain(getFantaleagueByInvitation, { invitation_id })) ?? present;
    return Boolean(ownTeam(present, user_id));
  }
  const request = joinFantateam.initiate(choice, { track: false });
  await carriedOut(store.dispatch(request).unwrap(), isMember).catch((error) => {
    const isStillFree = freeTeams(present).some((team) => team.fantateam_id === fantateam_id);
    throw isStillFree ? error : new GameRefusal(translation.t('team_just_taken_text'));
  });
  notifyRooms(league);
}
