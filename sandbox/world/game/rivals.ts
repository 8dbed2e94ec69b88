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
const groupSize = 10;
const freeBadges = badges.filter(({ isHidden }) => !isHidden);

const nicknames = [
  'Ciccio Rovesciata',
  'Lady Traversa',
  'Zona Cesarini',
  'El Panchinaro',
  'Nonna Diagonale',
  'Tacco Dieci',
  'Sor Catenaccio',
  'Falso Nueve',
  'Bomber di Quartiere',
  'Terzo Tempo',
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
function addRival({ state, clock, season }: Context, user_id: string, name?: string) {
  state.game.managers[user_id] ??= newManager(user_id, {
    name,
    created_at: clock.now() - 100 * day,
    roster: drawnRoster(user_id, dayNow({ season })),
  });
  return user_id;
}

/** A full group of ten around those who are there already. */
export function openGroup(context: Context, members: string[]) {
  const { groups } = context.state.game;
  const number = groups.length;
  const others = nicknames.slice(members.length, groupSize).map((name, place) => {
    const called = number > 0 ? `${name} ${number + 1}` : name;
    return addRival(context, seededId(`rival/${number}/${place}`), called);
  });
  groups.push([...members, ...others]);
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
    addRival(context, owner_id);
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
    const manager = context.state.game.managers[record.user_id];
    if (manager) {
      manager.unlockedPlayers = firstCards(record.user_id);
      for (const pack of ['first', 'second']) givePack(manager, pack);
      addTrophies(manager, context);
    }
    record.brv = true;
  }
  openGroup(
    context,
    people.map(({ record }) => record.user_id),
  );
}
