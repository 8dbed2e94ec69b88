/*
 * Builds a guide to each club for the coming season out of the generated world players.
 * `readGuide` walks through the clubs and gives each a coach; `guideOf` draws a formation, fills
 * it with `lineUp` and derives ratings, contested places, set-piece takers and tips from the
 * resulting starters and reserves. Draws are seeded with the club's name, so the same players give
 * the same guide on each call.
 */
import { settings } from '@/settings';
import type { ClubGuide } from '@/store/records/strategies';
import type { Call } from '../../http/call';
import { type WorldPlayer, worldPlayers } from '../../world/players';
import { pick } from '../../world/players/draws';
import { seededRandom } from '../../world/random';

/** The mantra roles that each place of a formation takes. */
const formations: Record<string, string> = {
  '3-4-2-1': 'Por Dc Dc Dc/B E E/W M C/M T T/A Pc/A',
  '3-5-2': 'Por Dc Dc Dc/B E E/W C M C/M Pc/A Pc/A',
  '4-3-3': 'Por Ds Dc Dc Dd C M C/M A/W A/W Pc/A',
  '4-2-3-1': 'Por Ds Dc Dc Dd M C/M A/W T T/W Pc/A',
};

/**
 * Handed out by the club's position in the list, so a change of order here moves coaches between
 * clubs.
 */
const coaches = [
  'Aldo Branzetti',
  'Rocco Valsugana',
  'Nereo Pontelungo',
  'Livio Serramonti',
  'Egidio Trabalza',
  'Saverio Quintacorda',
  'Dante Mirabosco',
  'Ottavio Rosselmi',
  'Gualtiero Pianforte',
  'Renzo Acquadolce',
  'Fausto Lungarotti',
  'Corrado Belmirante',
  'Vasco Tirabuoni',
  'Amerigo Soldanelli',
  'Italo Campanaro',
  'Duilio Ferrabosco',
  'Tarcisio Montevago',
  'Elio Sgambati',
  'Primo Calandrella',
  'Ruggero Altomare',
];

const comments = {
  up: 'Con questa formazione giocherà più vicino alla porta.',
  down: 'Il posto è suo, ma i compiti nuovi lo tengono lontano dai bonus.',
  hidden: 'Costa poco e può partire dall’inizio già alla prima giornata.',
  young: 'Ha pochi minuti alle spalle e l’allenatore dalla sua parte.',
};

/** What the guide leaves out for some clubs. */
const leftOut: Readonly<Record<string, readonly (keyof ClubGuide)[]>> = {
  BOL: ['corner'],
  CAG: ['ballottaggi', 'young'],
  COM: ['corner', 'ballottaggi', 'up', 'down', 'hidden', 'young'],
};

/** The favourite's chance to start, and those of whoever contends with him for the place. */
const chances = [
  [55, 45],
  [60, 40],
  [65, 35],
  [70, 30],
  [80, 20],
  [50, 35, 15],
] as const;

/** Whole squads lie closer together than players do: twice as steep, they use the scale from 1 to 5. */
const starsOf = (quality: number) => Math.min(5, Math.max(1, Math.round(quality * 20 - 8) / 2));
const idsOf = (players: WorldPlayer[]) => players.map(({ player_id }) => ({ player_id }));

/**
 * Needs at least one player: an empty list gives 0 / 0, which is NaN, and `starsOf` would pass
 * that on.
 */
function average(players: WorldPlayer[]): number {
  return players.reduce((sum, { quality }) => sum + quality, 0) / players.length;
}

/** Fills the places in turn, each with the best of those who are still free. */
function lineUp(squad: WorldPlayer[], places: string): WorldPlayer[] {
  // A copy, because `splice` below removes players and the caller still needs the whole squad.
  const free = [...squad];
  return places.split(' ').flatMap((roles) => {
    // The squad arrives sorted by quality, so the first match is the best. One shared role is
    // enough: `E/W` takes a player who has either.
    const place = free.findIndex(({ mantra_roles }) =>
      mantra_roles.some((role) => roles.split('/').includes(role)),
    );
    // A place that nobody fits is skipped, so there can be fewer starters than places. `splice`
    // also returns the player it removes, who therefore cannot fill a second place.
    return place < 0 ? [] : free.splice(place, 1);
  });
}

function commented(players: WorldPlayer[], comment: string) {
  return idsOf(players).map((player) => ({ ...player, comment }));
}

function guideOf(team: string, coach: string): ClubGuide {
  // The formation is drawn first and the chances after it from the same generator, so an extra
  // draw in between would change the later results.
  const random = seededRandom(`guide/${team}`);
  const squad = worldPlayers
    .filter(({ team_name_short }) => team_name_short === team)
    .sort((one, other) => other.quality - one.quality);
  const module = pick(Object.keys(formations), random) ?? '4-3-3';
  const starters = lineUp(squad, formations[module] ?? '');
  const others = squad.filter((player) => !starters.includes(player));
  // Formations run from goalkeeper to attack; reversed, the most advanced starters come first.
  // `filter` has made a new array, so `starters` keeps its order.
  const takers = starters.filter(({ role }) => role === 'A' || role === 'C').reverse();
  const youngest = [...squad].sort((one, other) => other.date_of_birth.localeCompare(one.date_of_birth));

  // The ratings move in half stars: an average quality of 0.7 gives round(14 - 8) / 2 = 3, while
  // 0.5 gives 1 and 0.9 gives 5.
  return {
    team,
    attack: starsOf(average(starters.filter(({ role }) => role === 'A'))),
    defense: starsOf(average(starters.filter(({ role }) => role === 'D' || role === 'P'))),
    module,
    coach,
    starters: idsOf(starters),
    ballottaggi: starters.slice(-3, -1).flatMap((favourite) => {
      const rivals = others.filter(({ role }) => role === favourite.role);
      const shares = pick(chances, random) ?? [];
      if (rivals.length < shares.length) return [];
      // The favourite stands first, so he gets the first share: with `[60, 40]` he has 60 and the
      // best reserve of his role 40.
      return {
        players: idsOf([favourite, ...rivals].slice(0, shares.length)).map((player, place) => ({
          ...player,
          perc: shares[place] ?? 0,
        })),
      };
    }),
    rig: idsOf(takers.slice(0, 2)),
    pun: idsOf(takers.slice(1, 3)),
    corner: idsOf(takers.slice(2, 4)),
    comment: `${coach} riparte dal ${module}. Chi cerca bonus guardi davanti, chi cerca voti sicuri guardi in mezzo.`,
    up: commented(takers.slice(0, 1), comments.up),
    down: commented(takers.slice(-1), comments.down),
    hidden: commented(others.slice(0, 2), comments.hidden),
    young: commented(youngest.slice(0, 2), comments.young),
  };
}

/** The coming season's guide, club by club. There is none for other seasons. */
export function readGuide(call: Call): ClubGuide[] {
  if (call.requiredText('season') !== settings.season.next) return [];
  // The Set keeps the order in which clubs first appear among the players, and that order settles
  // who gets which coach.
  const teams = [...new Set(worldPlayers.map(({ team_name_short }) => team_name_short))];
  return teams.map((team, place) => {
    const guide = guideOf(team, coaches[place % coaches.length] ?? '');
    // `guideOf` builds a new object for each call, so deleting parts affects this answer alone.
    for (const part of leftOut[team] ?? []) delete guide[part];
    return guide;
  });
}
