import type { Named } from '../names';
import { seededId, seededRandom } from '../random';
import type { SquadPlace } from './squadPlaces';

/** What stays with a player from club to club and season to season. */
export interface Person extends Named {
  player_id: string;
  date_of_birth: string;
  /** In centimetres. */
  height: number;
  preferred_foot: 'right' | 'left' | 'both';
  /** His number in the live match data. */
  revidazurid_id: number;
}

const millisecondsOfYear = 365.25 * 24 * 3_600_000;

function ageOf({ role, rank }: SquadPlace, random: () => number): number {
  if (rank === 0) return 17.5 + 3 * random();
  const spread = (random() + random() + random()) / 3;
  return (role === 'P' ? 22 : 19.5) + 16 * spread;
}

function footOf({ mantra_roles }: SquadPlace, random: () => number): Person['preferred_foot'] {
  const draw = random();
  if (draw < 0.06) return 'both';
  const leftShare = mantra_roles.includes('Ds') ? 0.95 : mantra_roles.includes('Dd') ? 0.05 : 0.25;
  return draw < leftShare ? 'left' : 'right';
}

/** Someone fit for a place in a squad of the season that begins in the given year. */
export function createPerson(
  { name, country, player_id = seededId(`player/${name}`) }: Named,
  place: SquadPlace,
  startYear: number,
  revidazurid_id: number,
): Person {
  const random = seededRandom(`player/${name}`);
  const born = Date.UTC(startYear, 7, 1) - ageOf(place, random) * millisecondsOfYear;
  const isTall = place.role === 'P' || place.mantra_roles.some((role) => role === 'Dc' || role === 'Pc');
  return {
    player_id,
    name,
    country,
    date_of_birth: new Date(born).toISOString().slice(0, 10),
    height: Math.round((isTall ? 183 : 173) + 14 * random()),
    preferred_foot: footOf(place, random),
    revidazurid_id,
  };
}
