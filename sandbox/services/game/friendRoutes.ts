/*
 * Ties the app's endpoint names to the handlers for friendships and friendly matches, and adds the
 * view of a single manager. That view is put together from the game's state: the name, points,
 * items and medals of whoever is asked for, with no regard to who asks.
 */
import type { BRVUser } from '@/api/game/rankings';
import type { Call } from '../../http/call';
import { lookUp } from '../../state/state';
import { itemsOf } from '../../world/game/catalogue';
import type { EndpointRoutes } from './endpointRoutes';
import { acceptChallenge, challenge, listChallenges } from './friendlyMatches';
import { answerFriendship, createFriendship, listFriendships, recommendFriends } from './friends';
import { medalsOf, nameOf } from './matchViews';

/** Anybody who plays, the asker included. */
function showManager(call: Call): BRVUser | null {
  const { context, origin } = call;
  const user_id = call.requiredText('user_id');
  // Somebody without a team in the game gives null as the answer and not a refusal, so the app has
  // to expect both shapes.
  const manager = lookUp(context.state.game.managers, user_id);
  if (!manager) return null;
  // The type wants a text, so a manager without a name gets an empty one.
  return {
    username: nameOf(context, user_id) ?? '',
    brv_points: [{ value: manager.points }],
    items: itemsOf(manager, origin),
    medals: medalsOf(context, user_id),
  };
}

export const friendRoutes = {
  getFriendships: listFriendships,
  createFriendReq: createFriendship,
  respondFriendReq: answerFriendship,
  getRecommendedFriends: recommendFriends,
  getFriendlyMatchRequests: listChallenges,
  requestFriendMatch: challenge,
  updateFriendMatch: acceptChallenge,
  getBrvUser: showManager,
} satisfies EndpointRoutes;
