/*
 * Answers the requests about a manager's team, credits, lineup and badges, mostly by passing them
 * on to the functions in managers. The short handlers here supply a plain value for accounts
 * without a team, so that these requests do not fail. Prices are the one request open without
 * signing in.
 */
import type { Call } from '../../http/call';
import { anyone } from '../../http/routes';
import type { Account } from '../../state/state';
import { dayNow } from '../../world/game/gameDay';
import { priceOf } from '../../world/game/prices';
import { worldPlayers } from '../../world/players';
import type { EndpointRoutes } from './endpointRoutes';
import {
  changeInfo,
  getInfo,
  listBadges,
  managerOf,
  maxCredits,
  saveLineup,
  saveTeam,
  usedCredits,
} from './managers';

const notificationReward = 5;

export const teamRoutes = {
  /** The player list shows them before anybody signs in. */
  getPlayersPrices: anyone(({ context }) => {
    const day = dayNow(context);
    return worldPlayers.flatMap((player) => {
      // Players without a price today are left out of the list. On day 1 there is no day before,
      // so `prev` is 0.
      const price = priceOf(player, day);
      const { player_id } = player;
      return price === undefined ? [] : { player_id, price, prev: day > 1 ? priceOf(player, day - 1) : 0 };
    });
  }),
  checkUsername,
  getMaxCredits: (call, account) => ({ max_credits: maxCredits(call, account) }),
  getBrvCredits: (call, account) => {
    const manager = managerOf(call, account);
    return { used_credits: manager ? usedCredits(manager) : 0 };
  },
  /** Asking again changes nothing. */
  checkNotificEligibility: ({ context }, { id }) => {
    context.state.game.notificationCredits[id] = notificationReward;
  },
  getBrvInfo: getInfo,
  updateBrvInfo: changeInfo,
  getUnlockedBadges: listBadges,
  getBrvTeam: (call, account) => managerOf(call, account)?.roster ?? [],
  saveBrvTeam: saveTeam,
  // Null stands for an account that has no team.
  getLastLineup: (call, account) => managerOf(call, account)?.lineup ?? null,
  saveBrvLineup: saveLineup,
} satisfies EndpointRoutes;

/**
 * Compares without regard to upper and lower case, and leaves out the asking account, so that a
 * user's own name does not count as taken.
 */
function checkUsername(call: Call, { id }: Account) {
  const wanted = call.requiredText('username').trim().toLowerCase();
  const others = Object.values(call.context.state.users).filter(({ record }) => record.user_id !== id);
  return { found: others.some(({ record }) => record.username?.toLowerCase() === wanted) };
}
