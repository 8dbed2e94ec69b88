/*
 * Prices and stores what a manager wants to renew for the next season: up to three places, each
 * holding a player, a structure or nothing. A place keeps just the type and id. The price is
 * worked out anew from the manager's roster and structures both when the list is read and when it
 * is saved, so it follows changes there. Saving checks the team, the time limit, the body,
 * ownership, kinds, prices and budget in that order, and touches the manager after the last check.
 */
import type { BRVConfirmation } from '@/api/game/challenges';
import type { Call } from '../../http/call';
import { Refusal } from '../../http/replies';
import type { Manager } from '../../state/game';
import type { Account } from '../../state/state';
import { structures, structureTypes } from '../../world/game/catalogue';
import { renewalsEnd } from '../../world/game/gameDay';
import { playerById } from '../../world/game/prices';
import { structureLevels } from '../../world/game/structureLevels';
import { managerOf, refuseWithoutTeam } from './managers';
import { refuse } from './refuse';
import { ownedLevel } from './structures';

const places = 3;
const nextBudget = 400;

/** What the manager would pay for it; nothing for what he does not have. */
function priced(manager: Manager, { type, object_id }: Partial<BRVConfirmation>) {
  // Anything whose type is no structure type is looked up as a player by its id, whatever type was
  // sent.
  const structure = structureTypes.find((one) => one === type);
  if (structure) {
    const item = structures.find(({ item_id }) => item_id === manager.structures[structure]);
    // The lower of the item's own level and the owned level counts; an item that the catalogue
    // lacks counts as level 1.
    const level = Math.min(item?.category.level ?? 1, ownedLevel(manager, structure));
    // Each level up to this one is paid for, not just the last. If levels cost 10, 20 and 30,
    // level 3 renews for 60.
    const paid = structureLevels[structure].levels.slice(0, level);
    const renew = paid.reduce((sum, { recurring_price }) => sum + recurring_price, 0);
    return { type: structure, object_id: structure, renew, level };
  }
  const entry = manager.roster.find(({ player_id }) => player_id === object_id);
  // A player outside the roster gives undefined, which saving tells apart from the null of an
  // empty place.
  return entry && { type: 'player' as const, object_id: entry.player_id, renew: entry.start_price ?? 0 };
}

/** Whoever has been sold since leaves his place. */
export function listRenewals(call: Call, account: Account) {
  const manager = managerOf(call, account);
  // Null stands in for what is gone, so that the others keep their places in the list.
  return (manager?.renewals ?? []).map((kept) => (manager && kept && priced(manager, kept)) ?? null);
}

/** There is one place for each role but the goalkeepers', and one for a structure. */
const kindOf = ({ type, object_id }: BRVConfirmation) =>
  type === 'player' ? playerById(object_id)?.role : 'structure';

export function saveRenewals(call: Call, account: Account) {
  const manager = managerOf(call, account);
  if (!manager) return refuseWithoutTeam();
  if (call.context.clock.now() >= renewalsEnd(call.context)) {
    return refuse('TOO_LATE', 'Il tempo per fare le riconferme è terminato');
  }
  const sent = call.json;
  if (!Array.isArray(sent)) throw new Refusal(400, 'A list of renewals is missing');

  const wanted = sent.map((slot) => (slot ? priced(manager, slot) : null));
  const chosen = wanted.filter((one) => one !== null && one !== undefined);
  const kinds = chosen.map(kindOf);
  // An empty slot is null and passes; undefined marks something that the manager does not own.
  if (sent.length > places || wanted.includes(undefined)) {
    return refuse('NOT_OWNED', 'Puoi riconfermare solo chi è nella tua rosa');
  }
  // All structures share one kind, so two of them shrink the set just as two players of one role
  // do.
  if (new Set(kinds).size < kinds.length || kinds.includes('P')) {
    return refuse(
      'WRONG_KINDS',
      'Puoi riconfermare un giocatore per ruolo, portieri esclusi, e una struttura',
    );
  }
  // The price the app showed is compared with the present one. A slot sent without a price skips
  // this check.
  const isOutdated = sent.some(
    (slot, place) => slot?.renew !== undefined && slot.renew !== wanted[place]?.renew,
  );
  if (isOutdated) return refuse('OTHER_PRICE', 'I prezzi di riconferma sono cambiati');
  // A sum of exactly 400 still passes.
  if (chosen.reduce((sum, { renew }) => sum + renew, 0) > nextBudget) {
    return refuse('NO_CREDITS', `Le riconferme costano più di ${nextBudget} crediti`);
  }
  // Replaces the whole list and drops the prices.
  manager.renewals = wanted.map((one) => (one ? { type: one.type, object_id: one.object_id } : null));
  return {};
}
