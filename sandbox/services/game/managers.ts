/*
 * Looks after a person's own team: its creation, line-up, badge, name and credits. A manager comes
 * into the shared state with the first saved team, and line-up or badge changes are refused until
 * then. The credits used are not stored as a balance but added up from the roster's prices and the
 * other costs, then held against a maximum. Requests are checked in full before anything is
 * written, so a refusal leaves the state as it was.
 */
import type { BRVInfo, BRVRosterEntry } from '@/store/records/game';
import type { ClassicRole } from '@/store/records/players';
import type { Call } from '../../http/call';
import { Refusal } from '../../http/replies';
import type { Manager } from '../../state/game';
import { type Account, lookUp } from '../../state/state';
import { badges, itemsOf } from '../../world/game/catalogue';
import { dayNow, deadline, gameDay } from '../../world/game/gameDay';
import { playerById, priceOf, usualBudget } from '../../world/game/prices';
import { newManager } from '../../world/game/rivals';
import { rosterCounts } from '../../world/game/rosters';
import { scoutItem } from '../../world/game/scoutLevel';
import { lastDay } from '../../world/season';
import { creatorMatch } from './creatorMatches';
import { nameOf } from './matchViews';
import { refuse } from './refuse';
import { groupsOn } from './stages';

/**
 * The same as the sum of the roles: 3 + 8 + 8 + 6.
 */
const rosterSize = 25;
const starters = 11;

export const managerOf = ({ context }: Call, { id }: Account): Manager | undefined =>
  lookUp(context.state.game.managers, id);

export const refuseWithoutTeam = () => refuse('NO_TEAM', 'Prima devi creare la tua squadra');

/**
 * The other costs are where the sum starts, and they can be negative: prices of 10 and 5 with
 * other costs of -3 make 12.
 */
export const usedCredits = ({ roster, otherCosts = 0 }: Pick<Manager, 'roster' | 'otherCosts'>) =>
  roster.reduce((sum, { start_price = 0 }) => sum + start_price, otherCosts);

/** Whatever costs credits, or gives some back, goes through here; what is owned in the roster is counted there. */
export function charge(manager: Manager, price: number) {
  manager.otherCosts = (manager.otherCosts ?? 0) + price;
}

/** With what the game has given beyond the usual budget. */
export const maxCredits = ({ context }: Call, { id }: Account) =>
  (lookUp(context.state.game.managers, id)?.max_credits ?? usualBudget) +
  (lookUp(context.state.game.notificationCredits, id) ?? 0) +
  (lookUp(context.state.game.friendCredits, id) ?? 0);

/**
 * Null stands for no team yet; it is not a refusal.
 */
export function getInfo(call: Call, account: Account): BRVInfo | null {
  const manager = managerOf(call, account);
  if (!manager) return null;
  return {
    username: nameOf(call.context, account.id) ?? '',
    created_at: new Date(manager.created_at).toISOString(),
    max_credits: maxCredits(call, account),
    brv_credits: [{ credits: usedCredits(manager) }],
    brv_points: [{ value: manager.points }],
    items: [...itemsOf(manager, call.origin), scoutItem(manager)],
  };
}

function sentPlaces({ fields }: Call): { formation: string; places: (string | null)[] } {
  const { formation, selectedPlayers } = fields;
  const isPlace = (place: unknown) => place === null || typeof place === 'string';
  // A malformed request is thrown as a 400, whereas breaking a rule of the game gets a reply from
  // refuse. Null is valid and means an empty place.
  if (typeof formation !== 'string' || !Array.isArray(selectedPlayers) || !selectedPlayers.every(isPlace)) {
    throw new Refusal(400, 'A formation and its players are missing');
  }
  return { formation, places: selectedPlayers };
}

/**
 * The position is the index in the list that was sent, so gaps survive: a, null, b puts a at 0 and
 * b at 2.
 */
const lineupOf = (places: readonly (string | null)[], formation: string, day: number) => ({
  day,
  formation,
  players: places.flatMap((player_id, position) => (player_id ? [{ player_id, position }] : [])),
});

/** The chosen players with what each costs this manager; nothing for a roster that breaks the rules. */
function pricedRoster(places: readonly (string | null)[], day: number, owned: readonly BRVRosterEntry[]) {
  // A player sent twice counts once, which leaves his role short and the roster refused. Ids that
  // belong to no player fall away in the same manner.
  const players = [...new Set(places)].map(playerById).filter((player) => player !== undefined);
  const counts = { P: 0, D: 0, C: 0, A: 0 };
  for (const { role } of players) counts[role] += 1;
  const isFull = (Object.keys(counts) as ClassicRole[]).every((role) => counts[role] === rosterCounts[role]);
  if (places.length !== rosterSize || !isFull) return undefined;
  // Whoever is owned already keeps the price he came for; only newcomers get the price of the day.
  const roster = players.map(
    (player): BRVRosterEntry =>
      owned.find(({ player_id }) => player_id === player.player_id) ?? {
        player_id: player.player_id,
        start_price: priceOf(player, day),
      },
  );
  // A single player without a price is enough to turn the roster down.
  return roster.every(({ start_price }) => start_price !== undefined) ? roster : undefined;
}

/** A team may be changed as a whole until the first matches after its creation. */
export function saveTeam(call: Call, account: Account) {
  const { state, clock } = call.context;
  const now = clock.now();
  const { day, start_current_transfer_market } = gameDay(call.context);
  if (day > lastDay) return refuse('SEASON_OVER', 'La stagione è finita: ci vediamo alla prossima');
  const manager = managerOf(call, account);
  const isOpen = now < deadline(call.context, day);
  // A first team can be created even after the deadline. An existing one changes only before it,
  // and only if it was created since the current market opened.
  if (manager && (!isOpen || manager.created_at < Date.parse(start_current_transfer_market))) {
    return refuse('MARKET_CLOSED', 'La rosa si cambia ormai solo con il mercato');
  }
  const { formation, places } = sentPlaces(call);
  const roster = pricedRoster(places, day, manager?.roster ?? []);
  if (!roster)
    return refuse('WRONG_ROSTER', 'Servono 3 portieri, 8 difensori, 8 centrocampisti e 6 attaccanti');
  // Other costs stay in the sum while the new roster replaces the old one. Spending exactly the
  // maximum is allowed.
  const spent = usedCredits({ ...manager, roster });
  if (spent > maxCredits(call, account)) return refuse('NO_CREDITS', 'Hai speso più dei tuoi crediti');

  const lineup = lineupOf(places, formation, 0);
  // Changes the existing manager in place, so his points, badge and date of creation remain.
  if (manager) Object.assign(manager, { roster, lineup });
  else {
    state.game.managers[account.id] = newManager(account.id, { created_at: now, roster, lineup });
    const user = lookUp(state.users, account.id);
    if (user) user.record.brv = true;
    // After the deadline no day is handed over: the newcomer takes the place in the group but
    // leaves today's matches alone.
    join(call, account.id, isOpen ? day : undefined);
  }
  return {};
}

/** Takes the place of somebody for whom the game plays; on `day` already, if its matches are still to come. */
function join({ context }: Call, id: string, day?: number) {
  const { matches, managers } = context.state.game;
  // A name in the manager's record marks those for whom the game plays.
  const isFree = (member: string) => managers[member]?.name !== undefined;
  const groups = groupsOn(context, dayNow(context));
  const group = groups.find(({ members }) => members.some(isFree));
  // With no such member in any group, the newcomer gets neither a place nor a match here.
  if (!group) return;
  const place = group.members.findIndex(isFree);
  // The newcomer gets the same position in the group, and splice returns who had it.
  const [left = ''] = group.members.splice(place, 1, id);
  if (day === undefined) return;
  // The day's matches still name the one who left, so his id is replaced on whichever side it
  // stands.
  for (const match of matches.filter((one) => one.day === day)) {
    if (match.team_home === left) match.team_home = id;
    if (match.team_away === left) match.team_away = id;
  }
  matches.push(creatorMatch(id, day));
}

export function saveLineup(call: Call, account: Account) {
  const manager = managerOf(call, account);
  if (!manager) return refuseWithoutTeam();
  const day = dayNow(call.context);
  if (call.context.clock.now() >= deadline(call.context, day)) {
    return refuse('MARKET_CLOSED', 'Le partite della giornata sono già iniziate');
  }
  const { formation, places } = sentPlaces(call);
  // Empty places count towards the length below, but not as players.
  const ids = places.filter((place) => place !== null);
  const isOwn = ids.every((id) => manager.roster.some(({ player_id }) => player_id === id));
  // From 11 to 25 places, each player at most once and all of them from the roster.
  if (places.length < starters || places.length > rosterSize || new Set(ids).size !== ids.length || !isOwn) {
    return refuse('WRONG_LINEUP', 'Questa formazione non è valida');
  }
  manager.lineup = lineupOf(places, formation, day);
  return {};
}

export function listBadges(call: Call, account: Account) {
  const manager = managerOf(call, account);
  // Works without a team too: visible badges are then unlocked and none is selected.
  const offered = badges.map(({ item_id, level, isHidden }) => ({
    item_id,
    visibility: isHidden ? 'hidden' : 'visible',
    itemUsers: [
      {
        level,
        unlocked: !isHidden || manager?.foundBadges.includes(item_id),
        selected: manager?.badge_id === item_id,
      },
    ],
  }));
  return [...offered, { item_id: 'unknown', badge_id: 'unknown', visibility: 'hidden', itemUsers: [] }];
}

/** Takes another badge, or another name. */
export function changeInfo(call: Call, account: Account) {
  const manager = managerOf(call, account);
  if (!manager) return refuseWithoutTeam();
  const { badge_id } = call.fields;
  // The badge decides: if both are sent, the username is not looked at.
  if (badge_id === undefined) {
    const user = lookUp(call.context.state.users, account.id);
    if (user) user.record.username = call.requiredText('username').trim();
    return {};
  }
  const badge = badges.find(({ item_id }) => item_id === badge_id);
  // A hidden badge must have been found first; an unknown id gets the same refusal.
  if (!badge || (badge.isHidden && !manager.foundBadges.includes(badge.item_id))) {
    return refuse('LOCKED', 'Non hai ancora sbloccato questo badge');
  }
  manager.badge_id = badge.item_id;
  return {};
}
