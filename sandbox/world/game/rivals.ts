import type { Context } from '../../context';
import type { Manager } from '../../state/game';
import { seededId, seededRandom } from '../random';
import { badges, firstItems, structures, structureTypes } from './catalogue';
import { dayNow } from './gameDay';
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

/** Those whom nobody has met yet have no team. */
export function giveTeam({ state, season }: Context, user_id: string) {
  const manager = state.game.managers[user_id];
  if (!manager || manager.roster.length > 0) return;
  const { roster, lineup } = newManager(user_id, {
    created_at: manager.created_at,
    roster: drawnRoster(user_id, dayNow({ season })),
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

/** The better the creator, the better his buildings. */
function addCreatorTeams(context: Context) {
  for (const { owner_id, level = 1 } of Object.values(context.state.creators.experts)) {
    addRival(context, owner_id, { points: 40 * level });
    giveTeam(context, owner_id);
    const manager = context.state.game.managers[owner_id];
    for (const type of structureTypes) {
      const best = structures.filter((item) => item.category.type === type).slice(0, level + 1);
      if (manager) manager.structures[type] = best.at(-1)?.item_id ?? manager.structures[type];
    }
  }
}

/** Everybody but the demo person has a team already: whoever signs in with it begins at the beginning. */
export function addRivals(context: Context, newcomer: string) {
  const { users } = context.state;
  addCreatorTeams(context);
  const people = Object.values(users).filter(
    ({ record }) => !record.creator_id && record.user_id !== newcomer,
  );
  for (const { record } of people) {
    addRival(context, record.user_id);
    giveTeam(context, record.user_id);
    record.brv = true;
  }
  addCrowd(context);
}
