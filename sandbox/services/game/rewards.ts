/*
 * Hands out rewards for a day's matches, lists those still waiting and opens them. A reward is one
 * item the manager lacks, kept under an id made of match and user until opening moves it to his
 * badges or structures; when nothing is lacking, he gets a pack instead. The matches must carry
 * their results before rewards are given, because victories are read from them.
 */
import type { BRVReward } from '@/api/game/structures';
import type { Context } from '../../context';
import type { Call } from '../../http/call';
import type { Manager, StoredMatch } from '../../state/game';
import type { Account } from '../../state/state';
import { badges, firstItems, gameItem, structures } from '../../world/game/catalogue';
import { givePack } from '../../world/game/packs';
import { seededRandom } from '../../world/random';
import { managerOf, refuseWithoutTeam } from './managers';
import { refuse } from './refuse';

/** Whoever never opens any gets no more. */
const mostWaiting = 5;

/** What only rewards bring, as far as the manager lacks it. */
function missingItems({ foundBadges, foundStructures = [], rewards = [] }: Manager): string[] {
  // Rewards still waiting count as had, so the same item is not drawn again before it is opened.
  const had = [...foundBadges, ...foundStructures, ...rewards.map(({ item_id }) => item_id)];
  const hidden = badges.filter(({ isHidden }) => isHidden);
  // The first item of each structure type is left out of what rewards can bring.
  const rare = structures.filter(({ item_id, category }) => item_id !== firstItems(category.type));
  return [...hidden, ...rare].flatMap(({ item_id }) => (had.includes(item_id) ? [] : item_id));
}

/** A pack for somebody who has everything. */
export function giveReward(manager: Manager, reward_id: string) {
  const missing = missingItems(manager);
  // The id seeds the draw, so the same id and the same missing items pick the same one. An empty
  // list yields undefined, which leads to the pack below.
  const item_id = missing[Math.floor(seededRandom(`reward/${reward_id}`)() * missing.length)];
  if (item_id) manager.rewards = [...(manager.rewards ?? []), { reward_id, item_id }];
  else givePack(manager, `reward/${reward_id}`);
}

/**
 * The goal difference is turned round for the away side: 1-3 away gives -1 * -2 = 2, a victory.
 * Missing results count as 0 and so as a draw.
 */
export const hasWon = ({ team_home, result_home, result_away }: StoredMatch, user_id: string) =>
  (team_home === user_id ? 1 : -1) * ((result_home ?? 0) - (result_away ?? 0)) > 0;

/** One for each match of a day that was won, and one for whoever has won none. */
export function giveRewards({ state }: Context, matches: readonly StoredMatch[]) {
  for (const manager of Object.values(state.game.managers)) {
    const { user_id } = manager;
    const played = matches.filter(({ team_home, team_away }) => [team_home, team_away].includes(user_id));
    const won = played.filter((match) => hasWon(match, user_id));
    // Two victories bring two rewards; without one, the first match played brings a single reward.
    // Whoever did not play gets nothing.
    for (const { match_id } of won.length > 0 ? won : played.slice(0, 1)) {
      // Checked before each reward, so somebody with four waiting and three victories gets just
      // one more.
      if ((manager.rewards?.length ?? 0) < mostWaiting) giveReward(manager, `${match_id}/${user_id}`);
    }
  }
}

export function listRewards(call: Call, account: Account): BRVReward[] {
  const { rewards = [] } = managerOf(call, account) ?? {};
  return rewards.flatMap(({ reward_id, item_id }) => {
    // An item that the catalogue does not find is left out of the list but stays with the manager.
    const found = gameItem(item_id, call.origin);
    return found ? { reward_id, ...found } : [];
  });
}

/** Makes the item the manager's own. */
export function openReward(call: Call, account: Account) {
  const manager = managerOf(call, account);
  if (!manager) return refuseWithoutTeam();
  const reward_id = call.requiredText('reward_id');
  const { rewards = [], foundStructures = [] } = manager;
  const reward = rewards.find((one) => one.reward_id === reward_id);
  if (!reward) return refuse('OPENED', 'Hai già aperto questa ricompensa');
  // Taking it off the waiting list is what makes a second opening fail with OPENED.
  manager.rewards = rewards.filter((one) => one !== reward);
  const isBadge = badges.some(({ item_id }) => item_id === reward.item_id);
  if (isBadge) manager.foundBadges.push(reward.item_id);
  else manager.foundStructures = [...foundStructures, reward.item_id];
  return {};
}
