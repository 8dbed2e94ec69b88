/*
 * Maps the request paths of the auction service to their handlers, which take the call and the
 * caller's account and return the answer or throw a Refusal. The handlers hold no state of their
 * own; they meet in the state that the call carries.
 */
import { anyone, type Routes } from '../../http/routes';
import {
  announceLeague,
  confirmAnnounced,
  fetchAnnouncement,
  joinAnnounced,
  listAnnouncements,
  listJoinedAnnouncements,
  removeMember,
  updateAnnouncement,
} from './board';
import { createLeague } from './creation';
import {
  fetchInvitedLeague,
  fetchLeague,
  invitationLink,
  joinLeague,
  leaveLeague,
  listLeagues,
  listLiveLeagues,
  setLive,
  updateLeague,
} from './leagues';
import { deletePurchase, rosterSheet, savePurchase } from './purchases';
import { listReviews, saveReview } from './reviews';
import { listSounds, sendSound } from './sounds';
import { addTeams, deleteTeams, expelMember } from './teams';

/**
 * Private and public leagues have separate ways in and out. `fantaleague/join` needs an invitation
 * and a chosen team, while `findfanta/join` hands out the first free one. `fantaleague/unjoin`
 * lets an administrator go, which `remove-user-from-league` refuses. The live count is taken from
 * the list itself, so the two follow the same rule.
 */
export const auctionsRoutes: Routes = {
  fantaleagues: listLeagues,
  'fantaleague/fetch': fetchLeague,
  'fantaleague/fetchByInvitation': fetchInvitedLeague,
  'fantaleague/create': createLeague,
  'fantaleague/update': updateLeague,
  'fantaleague/join': joinLeague,
  'fantaleague/unjoin': leaveLeague,
  'fantaleague/kick': expelMember,
  'fantaleague/get-invitation': invitationLink,
  'fantateams/add': addTeams,
  'fantateams/delete': deleteTeams,
  health: anyone(() => ({ status: 'ok' })),
  'purchase/create': savePurchase,
  'purchase/delete': deletePurchase,
  'download-excel': rosterSheet,
  'fantaleague/audio': listSounds,
  'fantaleague/audio/*': anyone(sendSound),
  'fantaleague/set-live': setLive,
  'fantaleagues/live': listLiveLeagues,
  'fantaleagues/live/count': (call, account) => ({ count: listLiveLeagues(call, account).length }),
  findfantas: listAnnouncements,
  findfanta: fetchAnnouncement,
  'findfanta/mine': listJoinedAnnouncements,
  'findfanta/create': announceLeague,
  'findfanta/update-league': updateAnnouncement,
  'findfanta/join': joinAnnounced,
  'findfanta/confirm-league': confirmAnnounced,
  'remove-user-from-league': removeMember,
  'get-reviews': listReviews,
  'update-review': saveReview,
};
