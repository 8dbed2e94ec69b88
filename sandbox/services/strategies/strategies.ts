/*
 * Answers the requests that list, create, change, delete and unarchive strategies and remove their
 * tiers. A stored strategy holds its record, its players and, for a copy that follows a creator,
 * the parts it follows. Handlers that change one first get it through `ownStrategy`, which refuses
 * other people's, and then write to the shared state. Sent fields pass through the tables of
 * checks below, so a field without a check there is not taken over.
 */
import type { PublicStrategy } from '@/api/main/strategies';
import { settings } from '@/settings';
import type { Strategy } from '@/store/records/strategies';
import type { Call } from '../../http/call';
import {
  type ChecksOf,
  givenFields,
  isFlag,
  isNumber,
  isRecord,
  isText,
  isUuid,
  mapOf,
  oneOf,
  orNull,
  type Sent,
} from '../../http/givenFields';
import { Refusal } from '../../http/replies';
import { type Account, lookUp } from '../../state/state';
import { ownStrategy, readableStrategy, touch } from './access';
import { allParts, copiedPlayers, repriced } from './copying';
import { changePlayer, changeStrategy } from './following';

/**
 * In percent, adding up to 100.
 */
const evenBudget = { P: 9, D: 11, C: 21, A: 59 };
const firstOwnTier = 6;

const isTierName = (value: unknown): value is { name: string } => isRecord(value) && isText(value.name);
const isCredits = (value: unknown): value is number => isNumber(value) && value > 0;

/**
 * What an update may change. Owner and season are absent on purpose of the rule: sent along, they
 * have no effect. `strategy_id` and `old_credits` are exempt from the table because the handlers
 * read them on their own.
 */
const changeable = {
  strategy_name: isText,
  strategy_type: oneOf('classic', 'mantra'),
  credits: isCredits,
  budget: orNull(mapOf(isNumber)),
  custom_fasce: orNull(mapOf(isTierName)),
  participants: orNull(oneOf('8', '10', '12')),
  period: orNull(oneOf('all', 'pre', 'post', '1_set')),
  mod: orNull(oneOf('mod_classic', 'no_mod')),
} satisfies ChecksOf<Sent<'updateStrategy'>, 'strategy_id' | 'old_credits'>;

const chosenAtCreation = {
  ...changeable,
  season: isText,
  players_list: oneOf('serie-a', 'euroleghe'),
  last_update: isText,
  cloned: orNull(isText),
  clonedFromYoutuber: orNull(isText),
  youtuber_clone: isFlag,
} satisfies ChecksOf<Sent<'addStrategy'>, 'strategy_id' | 'clone_parts'>;

export function listStrategies({ context }: Call, { id }: Account) {
  return Object.values(context.state.strategies.byId)
    .map(({ record }) => record)
    .filter(({ user_id }) => user_id === id);
}

/**
 * Published strategies whose owner is a creator; the empty list drops the others. Only three
 * fields of the owner's account are passed on.
 */
export function listPublicStrategies({ context: { state } }: Call): PublicStrategy[] {
  return Object.values(state.strategies.byId).flatMap(({ record, isPublic }) => {
    const owner = lookUp(state.users, record.user_id)?.record;
    if (!isPublic || !owner?.creator_id) return [];
    const { creator_id, username, profile_image } = owner;
    return [{ ...record, app_user: { creator_id, username: username ?? '', profile_image } }];
  });
}

/**
 * Without `clone_parts` the copy takes all parts. With it, a part that is not named counts as not
 * chosen, and unknown names have no effect.
 */
function partsToCopy(call: Call) {
  const { clone_parts: chosen } = givenFields(call, { clone_parts: mapOf(isFlag) });
  return chosen ? allParts.filter((part) => chosen[part]) : allParts;
}

/** What a copy begins with, unless it brings its own. */
function startFrom({ custom_fasce, clonedFromYoutuber, youtuber_clone, ...others }: Strategy) {
  return others;
}

/**
 * All checks come before the single write at the end, so a refused creation leaves nothing behind.
 * The UUID check also keeps names like `__proto__` from becoming keys of the table.
 */
export function createStrategy(call: Call, account: Account) {
  const { state, clock } = call.context;
  const strategy_id = call.requiredText('strategy_id');
  if (!isUuid(strategy_id)) throw new Refusal(400, '"strategy_id" is no UUID');
  if (lookUp(state.strategies.byId, strategy_id)) throw new Refusal(409, 'Questa strategia esiste già');

  const { budget, ...given } = givenFields(call, chosenAtCreation);
  const { strategy_name = '', credits, cloned, youtuber_clone } = given;
  if (!strategy_name.trim() || !credits) throw new Refusal(400, 'A strategy needs a name and credits');
  const original = cloned ? readableStrategy(call, account, cloned) : undefined;
  const parts = partsToCopy(call);
  const creator = original && lookUp(state.users, original.record.user_id)?.record.creator_id;
  const now = new Date(clock.now()).toISOString();

  // Later entries win: defaults, then the original, then what was sent, and last the fields that
  // nobody may choose, so the original's id and owner never carry over. The tiers are cloned, as a
  // shared object would let an edit of one strategy change the other. A sent budget counts only if
  // the budget is among the parts.
  const record = {
    strategy_type: 'classic' as const,
    season: settings.season.next,
    ...(original && startFrom(original.record)),
    last_update: now,
    ...(parts.includes('fasce') && { custom_fasce: structuredClone(original?.record.custom_fasce) }),
    cloned_from_expert: youtuber_clone ? creator : original?.record.cloned_from_expert,
    ...given,
    budget: (parts.includes('budget') && (budget ?? original?.record.budget)) || evenBudget,
    strategy_name,
    credits,
    strategy_id,
    user_id: account.id,
    created_at: now,
    updated_at: now,
  };
  // `followedParts` is set only for a copy with `youtuber_clone`; a plain copy is on its own from
  // here on.
  state.strategies.byId[strategy_id] = {
    record,
    players: original ? copiedPlayers(original, parts, record) : [],
    followedParts: youtuber_clone ? parts : undefined,
  };
  return record;
}

export function updateStrategy(call: Call, account: Account) {
  const { state, clock } = call.context;
  const strategy = ownStrategy(call, account);
  // Has to be read before `changeStrategy`, which changes the credits in this same record.
  const { credits: oldCredits } = strategy.record;
  changeStrategy(state, strategy, givenFields(call, changeable));
  // The sent `old_credits` only asks for new prices; its value is not used. From 500 to 1000
  // credits a price of 33 becomes 66, and a repeat finds 1000 on both sides and scales nothing.
  if (isNumber(call.fields.old_credits) && strategy.record.credits !== oldCredits) {
    // What is stored, not what the caller last saw: an update that is sent twice must not scale twice.
    strategy.players = strategy.players.map((player) => repriced(player, strategy.record.credits));
  }
  touch(strategy, clock.now());
  return strategy.record;
}

export function deleteStrategy(call: Call, account: Account) {
  const { strategies } = call.context.state;
  const { strategy_id } = ownStrategy(call, account).record;
  delete strategies.byId[strategy_id];
  // Overrides are kept in a list apart from the strategies, and would otherwise outlive their
  // owner.
  strategies.overrides = strategies.overrides.filter(({ owner_id }) => owner_id !== strategy_id);
}

export function unarchiveStrategy(call: Call, account: Account) {
  const { record } = ownStrategy(call, account);
  record.season = settings.season.next;
  return record;
}

export function removeTier(call: Call, account: Account) {
  const { state, clock } = call.context;
  const strategy = ownStrategy(call, account);
  const { fascia } = call.fields;
  // Tiers below 6 are not the user's own, and stay.
  if (!isNumber(fascia) || fascia < firstOwnTier) throw new Refusal(400, 'This tier cannot be removed');

  // Takes the one key out into `_` and keeps the rest as a new object.
  const { [fascia]: _, ...custom_fasce } = strategy.record.custom_fasce ?? {};
  changeStrategy(state, strategy, { custom_fasce });
  for (const player of strategy.players) {
    // Each of a player's three tier fields that names the removed tier becomes 0. With tier 6
    // removed, `fascia: 7, fascia_second: 6` turns into 7 and 0.
    const emptied = (['fascia', 'fascia_second', 'fascia_third'] as const)
      .filter((name) => player[name] === fascia)
      .map((name) => [name, 0]);
    if (emptied.length > 0) changePlayer(state, strategy, player.player_id, Object.fromEntries(emptied));
  }
  touch(strategy, clock.now());
}
