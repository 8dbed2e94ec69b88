/*
 * Runs a manager's scouts, one at a time. Sending one stores its directions and end date; calling
 * it back after that date draws a player and sets redeemed_date; accepting the finding sets
 * checked_date, which frees the manager to send the next. These steps must come in this order, and
 * the entries stay in the manager's list as a record.
 */
import type { BRVScout, ScoutDirections } from '@/api/game/development';
import { activeTeams } from '@/store/records/teams';
import type { Call } from '../../http/call';
import type { Manager } from '../../state/game';
import type { Account } from '../../state/state';
import { dayNow } from '../../world/game/gameDay';
import { priceOf } from '../../world/game/prices';
import { scoutLevel } from '../../world/game/scoutLevel';
import { type WorldPlayer, worldPlayers } from '../../world/players';
import { seededId, seededRandom } from '../../world/random';
import { managerOf, refuseWithoutTeam } from './managers';
import { refuse } from './refuse';

const dayLength = 24 * 3_600_000;
/** By how many directions the scout has. */
const searchDays = [1, 2, 3, 7];
/** Credits, the upper end excluded. */
const ranges = { '0-25': [0, 25], '25-50': [25, 50], '50-100': [50, 100], '100+': [100, Infinity] } as const;
/** In the order in which better scouts learn to heed them. */
const directionNames = ['role', 'price', 'team'] as const;

/**
 * The values that each direction may take; prices are named by the keys of the ranges.
 */
const known: Record<keyof ScoutDirections, readonly unknown[]> = {
  role: ['P', 'D', 'C', 'A'],
  price: Object.keys(ranges),
  team: activeTeams,
};

/** Nothing for directions that there are not, or that this manager's scouts do not heed. */
function sentDirections({ fields }: Call, manager: Manager): ScoutDirections | undefined {
  const sent = (fields.directions ?? {}) as Record<string, unknown>;
  const level = scoutLevel(manager);
  // An empty or absent direction passes at every level. A level 1 scout heeds the role alone,
  // since price sits at place 1 and 1 < 1 fails.
  const isValid = directionNames.every(
    (name, place) => !sent[name] || (place < level && known[name].includes(sent[name])),
  );
  if (!isValid) return undefined;
  // The empty defaults come first, so what was sent overrides them and the rest read as not given.
  return { role: '', price: '', team: '', ...sent } as ScoutDirections;
}

function isWanted(player: WorldPlayer, { role, price, team }: ScoutDirections, day: number) {
  const cost = priceOf(player, day);
  // A player without a price that day is ruled out whatever the directions.
  if (cost === undefined || (role && player.role !== role)) return false;
  // A price of 25 falls in '25-50' and not in '0-25', so each price has one range. No price
  // direction accepts them all.
  const [from, to] = price ? ranges[price] : [0, Infinity];
  return cost >= from && cost < to && (!team || player.team_name_short === team);
}

export const listScouts = (call: Call, account: Account): BRVScout[] =>
  managerOf(call, account)?.scouts ?? [];

export function sendScout(call: Call, account: Account) {
  const manager = managerOf(call, account);
  if (!manager) return refuseWithoutTeam();
  const { scouts = [] } = manager;
  // A scout who is back but whose finding has not been accepted still blocks the next one.
  if (scouts.some(({ checked_date }) => !checked_date)) {
    return refuse('SCOUT_OUT', 'Il tuo osservatore è già al lavoro');
  }
  const directions = sentDirections(call, manager);
  if (!directions) return refuse('WRONG_DIRECTIONS', 'Il tuo osservatore non può seguire queste indicazioni');
  const count = directionNames.filter((name) => directions[name]).length;
  // More directions take longer: none takes 1 day, role and team together take 3, and all three
  // take 7.
  const end = call.context.clock.now() + (searchDays[count] ?? 1) * dayLength;
  // The number of scouts so far goes into the seed, so ids differ from one to the next as long as
  // the list just grows.
  const id = seededId(`scout/${manager.user_id}/${scouts.length}`);
  manager.scouts = [...scouts, { id, directions, end_date: new Date(end).toISOString() }];
  return {};
}

function sentScout(call: Call, { scouts = [] }: Manager) {
  const id = call.requiredText('scout_id');
  // A checked scout is no longer found, so neither calling back nor accepting can happen again.
  return scouts.find((scout) => scout.id === id && !scout.checked_date);
}

const refuseUnknown = () => refuse('NO_SCOUT', 'Questa osservazione è già conclusa');

/** He brings somebody who is not in the manager's collection yet, or nobody. */
export function callScoutBack(call: Call, account: Account) {
  const manager = managerOf(call, account);
  if (!manager) return refuseWithoutTeam();
  const scout = sentScout(call, manager);
  // A second call must not draw another player.
  if (!scout || scout.redeemed_date) return refuseUnknown();
  const now = call.context.clock.now();
  if (now < Date.parse(scout.end_date)) {
    return refuse('SEARCHING', 'Il tuo osservatore sta ancora cercando');
  }
  const { unlockedPlayers = [] } = manager;
  const day = dayNow(call.context);
  // Prices are those of the day on which the scout is called back, not of the day he left.
  const candidates = worldPlayers.filter(
    (player) => isWanted(player, scout.directions, day) && !unlockedPlayers.includes(player.player_id),
  );
  // Seeded by the scout's id, so the draw repeats for the same candidates. Without candidates the
  // index finds nothing, and the scout is marked 'failed' below.
  const found = candidates[Math.floor(seededRandom(`found/${scout.id}`)() * candidates.length)]?.player_id;
  if (found) manager.unlockedPlayers = [...unlockedPlayers, found];
  // Changes the stored entry itself, so the list need not be written back.
  Object.assign(scout, { redeemed_date: new Date(now).toISOString(), player_id: found ?? 'failed' });
  return {};
}

export function acceptFinding(call: Call, account: Account) {
  const manager = managerOf(call, account);
  if (!manager) return refuseWithoutTeam();
  const scout = sentScout(call, manager);
  // A finding can be accepted only after the scout was called back; a failed search is accepted
  // the same way.
  if (!scout?.redeemed_date) return refuseUnknown();
  scout.checked_date = new Date(call.context.clock.now()).toISOString();
  return {};
}
