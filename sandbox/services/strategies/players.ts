/*
 * Reads and changes what a strategy plans for its players, and the role overrides kept beside the
 * strategies. An edit passes through `planned` and `withShare`, then goes to `changePlayer`, which
 * also carries it into the copies that follow the strategy. Overrides live in one flat list for
 * all owners, so reading filters by `owner_id` and writing swaps out whole owners.
 */
import type { PlayerOverride, PlayerStrategy } from '@/store/records/strategies';
import type { Call } from '../../http/call';
import {
  type ChecksOf,
  givenFields,
  isFlag,
  isNumber,
  isRecord,
  isText,
  listOf,
  oneOf,
  orNull,
  type Sent,
} from '../../http/givenFields';
import { Refusal } from '../../http/replies';
import { type Account, lookUp, type State } from '../../state/state';
import { ownStrategy, readableStrategy, touch } from './access';
import { changePlayer } from './following';

const planned = {
  fascia: isNumber,
  fascia_second: isNumber,
  fascia_third: isNumber,
  price: isNumber,
  percentage: isNumber,
  perc_price: isNumber,
  target: orNull((value): value is boolean | number => isFlag(value) || isNumber(value)),
  notes: orNull(listOf(isText)),
  comment: orNull(isText),
  tit_index: isNumber,
  aff_index: isNumber,
  inf_index: isNumber,
} satisfies ChecksOf<Sent<'updatePlayerStrategy'>, 'player_id' | 'strategy_id'>;

/** The player sheet sends a price alone; the strategy's table goes by its share of the credits. */
function withShare(changes: Partial<PlayerStrategy>, credits: number): Partial<PlayerStrategy> {
  const { price, perc_price } = changes;
  if (price === undefined || perc_price !== undefined) return changes;
  // A price of 25 in a strategy of 500 credits is a share of 5. `repriced` works back from it for
  // copies with other credits.
  const share = (price * 100) / credits;
  return { ...changes, percentage: share, perc_price: share };
}

export const listPlayers = (call: Call, account: Account) => readableStrategy(call, account).players;

export function updatePlayer(call: Call, account: Account) {
  const { state, clock } = call.context;
  const strategy = ownStrategy(call, account);
  const changes = withShare(givenFields(call, planned), strategy.record.credits);
  changePlayer(state, strategy, call.requiredText('player_id'), changes);
  touch(strategy, clock.now());
}

const isRole = oneOf('P', 'D', 'C', 'A');
export const isOverride = (value: unknown): value is PlayerOverride =>
  isRecord(value) && [value.override_id, value.owner_id, value.player_id].every(isText) && isRole(value.role);

export function listOverrides(call: Call, account: Account) {
  const owner = call.requiredText('owner_id');
  const { byId, overrides } = call.context.state.strategies;
  // Called for its refusal alone: a private strategy of somebody else ends the call here.
  if (lookUp(byId, owner)) readableStrategy(call, account, owner);
  return overrides.filter(({ owner_id }) => owner_id === owner);
}

/** Roles are changed in a strategy, an auction league or a league followed through the season. */
function administratorOf({ strategies, auctions, seasons }: State, owner: string): string | undefined {
  // The owner's id is tried in each collection in turn. An unknown id gives undefined, which
  // matches no account, so `replaceOverrides` refuses it.
  return (
    lookUp(strategies.byId, owner)?.record.user_id ??
    lookUp(auctions.leagues, owner)?.record.admin_id ??
    lookUp(seasons.byId, owner)?.user_id
  );
}

export function replaceOverrides(call: Call, { id }: Account) {
  const { strategies } = call.context.state;
  const { overrides } = givenFields(call, { overrides: listOf(isOverride) });
  if (!overrides) throw new Refusal(400, '"overrides" is missing');

  const owners = new Set(overrides.map(({ owner_id }) => owner_id));
  // All owners are checked before anything is written, so one refusal leaves the whole list as it
  // was.
  for (const owner of owners) {
    if (administratorOf(call.context.state, owner) !== id) {
      throw new Refusal(403, 'Solo chi amministra può cambiare i ruoli');
    }
  }
  // The sent list replaces everything its owners had: whoever had three overrides and sends one
  // keeps that one. An empty list names no owner and so changes nothing.
  const others = strategies.overrides.filter(({ owner_id }) => !owners.has(owner_id));
  strategies.overrides = [...others, ...overrides];
}
