import type { Context } from '../../context';
import type { Manager } from '../../state/game';
import { worldPlayers } from '../players';
import { seededId, seededRandom, shuffled } from '../random';
import { badges, firstItems, structures, structureTypes } from './catalogue';
import { dayNow } from './gameDay';
import { givePack } from './packs';
import { usualBudget } from './prices';
import { drawnRoster } from './rosters';

const day = 24 * 3_600_000;
const freeBadges = badges.filter(({ isHidden }) => !isHidden);

const nicknames = [
  'Ciccio',
  'Lady',
  'Nonna',
  'Bomber',
  'Mister',
  'Zio',
  'Capitan',
  'Sora',
  'Donna',
  'Cugino',
];
const surnames = [
  'Rovesciata',
  'Traversa',
  'Diagonale',
  'Catenaccio',
  'Tacco',
  'Rimessa',
  'Fuorigioco',
  'Rigore',
  'Panchina',
  'Tunnel',
];

/** A manager's beginnings; what is known of him goes before what everybody starts with. */
export function newManager(
  user_id: string,
  known: Partial<Manager> & Pick<Manager, 'created_at' | 'roster'>,
) {
  const random = seededRandom(`badge/${user_id}`);
  const manager: Manager = {
    user_id,
    badge_id: freeBadges[Math.floor(random() * freeBadges.length)]?.item_id ?? '',
    structures: { stadium: firstItems('stadium'), youth: firstItems('youth'), hq: firstItems('hq') },
    lineup: {
      day: 0,
      formation: '4-3-3',
      players: known.roster.map(({ player_id }, position) => ({ player_id, position })),
    },
    max_credits: usualBudget,
    points: 0,
    foundBadges: [],
    medals: [],
    acceptedEvents: [],
    ...known,
  };
  return manager;
}

/** Somebody for whom the game itself plays. */
function addRival({ state, clock }: Context, user_id: string, known: Partial<Manager> = {}) {
  state.game.managers[user_id] ??= newManager(user_id, {
    created_at: clock.now() - 100 * day,
    roster: [],
    ...known,
  });
}

/** Those whom nobody has met yet have no team. They buy it on that match day. */
export function giveTeam({ state }: Context, user_id: string, matchDay: number) {
  const manager = state.game.managers[user_id];
  if (!manager || manager.roster.length > 0) return;
  const { roster, lineup } = newManager(user_id, {
    created_at: manager.created_at,
    roster: drawnRoster(user_id, matchDay),
  });
  Object.assign(manager, { roster, lineup });
}

/** Everybody else who plays the game. */
function addCrowd(context: Context) {
  for (const [row, surname] of surnames.entries()) {
    for (const [place, nickname] of nicknames.entries()) {
      const user_id = seededId(`rival/${row}/${place}`);
      const points = Math.floor(150 * seededRandom(`points/${user_id}`)());
      addRival(context, user_id, { name: `${nickname} ${surname}`, points });
    }
  }
}

const firstMedals = 4;

/** As if he had beaten some creators and opened what they left him: half of the structures that there are. */
function addTrophies(manager: Manager, { state }: Context) {
  const { user_id, foundStructures = [] } = manager;
  const random = seededRandom(`trophies/${user_id}`);
  manager.medals = shuffled(Object.keys(state.creators.experts), random).slice(0, firstMedals);
  const found = structures.filter((_, place) => place % 2 === 0).map(({ item_id }) => item_id);
  manager.foundStructures = [...new Set([...foundStructures, ...found])];
}

/** The better the creator, the better his buildings. */
function addCreatorTeams(context: Context) {
  for (const { owner_id, level = 1 } of Object.values(context.state.creators.experts)) {
    addRival(context, owner_id, { points: 40 * level });
    giveTeam(context, owner_id, dayNow(context));
    const manager = context.state.game.managers[owner_id];
    for (const type of structureTypes) {
      const best = structures.findLast(
        ({ category }) => category.type === type && category.level <= level + 1,
      );
      if (!manager || !best) continue;
      manager.structures[type] = best.item_id;
      manager.ownedLevels = { ...manager.ownedLevels, [type]: best.category.level };
      manager.foundStructures = [...(manager.foundStructures ?? []), best.item_id];
    }
    if (manager) addTrophies(manager, context);
  }
}

/** Of somebody who has played for a while. */
const firstCards = (user_id: string) =>
  shuffled(worldPlayers, seededRandom(`cards/${user_id}`))
    .slice(0, 14)
    .map(({ player_id }) => player_id);

/** Everybody but the demo person has a team already: whoever signs in with it begins at the beginning. */
export function addRivals(context: Context, newcomer: string) {
  const { users } = context.state;
  addCreatorTeams(context);
  const people = Object.values(users).filter(
    ({ record }) => !record.creator_id && record.user_id !== newcomer,
  );
  for (const { record } of people) {
    addRival(context, record.user_id);
    giveTeam(context, record.user_id, dayNow(context));
    const manager = context.state.game.managers[record.user_id];
    if (manager) {
      manager.unlockedPlayers = firstCards(record.user_id);
      for (const pack of ['first', 'second']) givePack(manager, pack);
      addTrophies(manager, context);
    }
    record.brv = true;
  }
  addCrowd(context);
}
