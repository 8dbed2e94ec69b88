/*
 * Lists the levels of a structure type and lets a manager buy levels and choose the structure in
 * use. Both changing handlers run the same first steps: find the manager, check the type, then
 * stop creators who are bound to their stadium. Progress lives on the manager in three fields:
 * `ownedLevels` holds the highest level per type, `foundStructures` the structures he has
 * unlocked, and `structures` the one in use per type. Refusals about the game's rules are returned
 * as answers, while an unknown type throws.
 */
import type { Achievement, StructureLevel } from '@/api/game/structures';
import { settings } from '@/settings';
import type { StructureType } from '@/store/records/game';
import type { Call } from '../../http/call';
import { Refusal } from '../../http/replies';
import type { Manager } from '../../state/game';
import { type Account, lookUp } from '../../state/state';
import { firstItems, gameItem, type Structure, structures, structureTypes } from '../../world/game/catalogue';
import { structureLevels } from '../../world/game/structureLevels';
import { charge, managerOf, maxCredits, refuseWithoutTeam, usedCredits } from './managers';
import { refuse } from './refuse';

/** From this level on the game can be asked for any structure of the level. */
const firstWithSurprise = 4;

/**
 * Returns the entry from the known types instead of the sent value, which gives the caller a
 * checked StructureType. Anything else ends the request with status 400.
 */
function sentType({ fields: { type } }: Call): StructureType {
  const known = structureTypes.find((one) => one === type);
  if (!known) throw new Refusal(400, 'There is no such structure');
  return known;
}

const itemsOf = (type: StructureType, level: number) =>
  structures.filter(({ category }) => category.type === type && category.level === level);

/**
 * A manager with nothing recorded for a type owns level 1, so a first purchase starts at level 2.
 */
export const ownedLevel = ({ ownedLevels }: Manager, type: StructureType) => ownedLevels?.[type] ?? 1;

const freeCreators: readonly string[] = settings.freeCreatorIds;

/** Creators may use every structure, but do not change their stadium by mistake. */
function isBoundCreator({ context }: Call, { id }: Account): boolean {
  const creator_id = lookUp(context.state.users, id)?.record.creator_id;
  return Boolean(creator_id) && !freeCreators.includes(creator_id ?? '');
}

/**
 * The first structure of a type counts as found without being stored in `foundStructures`.
 */
const hasFound = ({ foundStructures = [] }: Manager, { item_id, category }: Structure) =>
  item_id === firstItems(category.type) || foundStructures.includes(item_id);

export function listLevels(call: Call, account: Account): StructureLevel[] {
  const type = sentType(call);
  const manager = managerOf(call, account);
  // Without a team the owned level is 0, not 1, so no level is shown as purchased.
  const owned = manager ? ownedLevel(manager, type) : 0;
  const { bonus_type, levels } = structureLevels[type];
  // `below` counts from 0 and is also the number of levels underneath. With level 2 owned, `below`
  // values 0 and 1 pass the `below < owned` test, which marks levels 1 and 2 as purchased.
  return levels.map(({ name, bonus_value, price, recurring_price, medals }, below) => ({
    type,
    level: below + 1,
    name,
    bonus_type,
    bonus_value,
    price,
    recurring_price,
    condition_value: medals,
    users: below < owned ? [{ user_category: { purchased: true } }] : [],
    items: itemsOf(type, below + 1).map((item) => ({
      ...item,
      itemUsers: [{ unlocked: manager ? hasFound(manager, item) : false }],
    })),
  }));
}

/** The easiest first. */
export function listAchievements({ origin }: Call): Achievement[] {
  const all = structureTypes.flatMap((type) =>
    structureLevels[type].levels.map(({ name, medals }, below) => {
      const level = below + 1;
      const url = `${origin}/content/achievements/${type}-${level}.webp`;
      return { type, level, name, url, condition_value: medals };
    }),
  );
  // Sorting in place is harmless here because flatMap has built a new array. Levels that need
  // equally many medals keep the order of their types.
  return all.sort((one, other) => one.condition_value - other.condition_value);
}

const refuseStadium = () => refuse('CREATOR', 'I creators non possono cambiare il proprio stadio');
const refuseUnfound = () => refuse('NOT_FOUND', 'Non hai ancora trovato questa struttura');

export function selectStructure(call: Call, account: Account) {
  const manager = managerOf(call, account);
  if (!manager) return refuseWithoutTeam();
  const type = sentType(call);
  const isBound = isBoundCreator(call, account);
  if (isBound && type === 'stadium') return refuseStadium();
  const item_id = call.requiredText('item_id');
  const item = structures.find((one) => one.item_id === item_id && one.category.type === type);
  // An unknown structure, one of another type and one not yet found get the same answer. Bound
  // creators skip the test for having found it, but not the level test below.
  if (!item || !(isBound || hasFound(manager, item))) return refuseUnfound();
  if (item.category.level > ownedLevel(manager, type)) {
    return refuse('NOT_OWNED', 'Prima devi acquistare questo livello');
  }
  manager.structures[type] = item_id;
  return {};
}

/** A level comes with all those below it. The structure that was asked for, or that the game picks, is used at once. */
export function buyStructure(call: Call, account: Account) {
  const manager = managerOf(call, account);
  if (!manager) return refuseWithoutTeam();
  const type = sentType(call);
  const isBound = isBoundCreator(call, account);
  if (isBound && type === 'stadium') return refuseStadium();

  const { level, item_id, price } = call.fields;
  // Level 0, a fraction or something that is not a number leads to an index without an entry, and
  // so to NO_LEVEL.
  const wanted = structureLevels[type].levels[Number(level) - 1];
  if (!wanted) return refuse('NO_LEVEL', 'Questo livello non esiste');
  const owned = ownedLevel(manager, type);
  // This also catches a purchase that is sent twice: the second one is refused instead of charged.
  if (Number(level) <= owned) return refuse('OWNED', 'Possiedi già questo livello');
  if (manager.medals.length < wanted.medals) {
    return refuse('NO_MEDALS', `Ti servono ${wanted.medals} medaglie per sbloccare questo livello`);
  }

  const offered = itemsOf(type, Number(level));
  // The game picks when item_id is left out and the level is 4 or higher. It takes the first
  // structure of the level that is not yet found, or the first one if all are found.
  const canFind = item_id === undefined && Number(level) >= firstWithSurprise;
  const item = canFind
    ? (offered.find((one) => !hasFound(manager, one)) ?? offered[0])
    : offered.find((one) => one.item_id === item_id && (isBound || hasFound(manager, one)));
  if (!item) return refuseUnfound();

  // With level 1 owned and level 3 wanted, slice(1, 3) takes the entries of levels 2 and 3. At
  // prices of 10 and 20 the cost is 30.
  const cost = structureLevels[type].levels
    .slice(owned, Number(level))
    .reduce((sum, one) => sum + one.price, 0);
  // The sent price must equal the cost as a number, so nobody pays a sum other than the one he was
  // shown.
  if (price !== cost) return refuse('OTHER_PRICE', `Questo livello ora costa ${cost} crediti`);
  if (usedCredits(manager) + cost > maxCredits(call, account)) {
    return refuse('NO_CREDITS', 'Non hai abbastanza crediti per questo livello');
  }

  // The refusals all lie above this line, so a refused purchase leaves the manager unchanged.
  charge(manager, cost);
  manager.ownedLevels = { ...manager.ownedLevels, [type]: Number(level) };
  manager.structures[type] = item.item_id;
  // Applies to a structure the game picked, or one a bound creator asked for without having found
  // it. The test keeps ids from being stored twice.
  if (!hasFound(manager, item)) {
    manager.foundStructures = [...(manager.foundStructures ?? []), item.item_id];
  }
  return { item: gameItem(item.item_id, call.origin)?.item };
}
