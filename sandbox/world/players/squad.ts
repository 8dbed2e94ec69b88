import type { SeasonCode } from '@/store/records/players';
import { seededRandom, shuffled } from '../random';
import { lastDay as lastDayOfSeason } from '../season';
import { pick } from './draws';
import type { Person } from './people';
import { firstPrices } from './prices';
import { type SquadPlace, squadPlaces } from './squadPlaces';

type Prices = ReturnType<typeof firstPrices>;

/** A player at his club in one season. */
export interface WorldPlayer extends Person, Prices, Pick<SquadPlace, 'role' | 'mantra_roles'> {
  /** The club's long name, as matches carry it. */
  club: string;
  team_name_short: string;
  jersey_number: number;
  /** From 0 to 1. */
  quality: number;
  /**
   * The match days of his time at the club: some come in January, some leave. Who has no place in the first team
   * has none.
   */
  firstDay: number;
  lastDay: number;
  /** He plays elsewhere in the season after this one. */
  isLeaving: boolean;
}

interface Club {
  season: SeasonCode;
  name: string;
  code: string;
  /** From 0 to 1. */
  strength: number;
}

const lastDayBeforeWinterMarket = 19;

function jerseyNumbers(random: () => number): number[] {
  const range = (first: number, last: number) =>
    Array.from({ length: last - first + 1 }, (_, place) => first + place);
  const low = shuffled(range(2, 11), random);
  const high = shuffled(range(12, 99), random);
  return squadPlaces.map(({ role, rank }) => {
    if (role === 'P' && rank === 1) return 1;
    return (rank >= 0.85 ? low : high).pop() ?? 0;
  });
}

/** Every club parts with a defender and a forward who seldom start. */
function leavingPlaces(random: () => number) {
  const reserves = squadPlaces.filter(({ rank, change }) => rank < 0.5 && !change);
  return (['D', 'A'] as const).map((role) =>
    pick(
      reserves.filter((place) => place.role === role),
      random,
    ),
  );
}

function timeAtTheClub({ role, rank }: SquadPlace, isLeaving: boolean, random: () => number) {
  const draw = role === 'P' || rank === 1 ? 1 : random();
  if (isLeaving) return { firstDay: 1, lastDay: draw < 0.5 ? lastDayBeforeWinterMarket : lastDayOfSeason };
  if (rank === 0 && draw < 0.2) return { firstDay: lastDayOfSeason + 1, lastDay: lastDayOfSeason };
  return { firstDay: draw < 0.04 ? lastDayBeforeWinterMarket + 1 : 1, lastDay: lastDayOfSeason };
}

/** A club's players. `people` holds somebody for each of the `squadPlaces` that the club has filled. */
export function createSquad(
  { season, name, code, strength }: Club,
  people: readonly (Person | undefined)[],
): WorldPlayer[] {
  const random = seededRandom(`squad/${season}/${name}`);
  const numbers = jerseyNumbers(random);
  const leaving = leavingPlaces(random);
  return squadPlaces.flatMap((place, at) => {
    const person = people[at];
    if (!person) return [];
    const skill = 0.45 * place.rank + 0.35 * strength + 0.25 * random() - 0.05;
    const quality = Math.min(Math.max(skill, 0.02), 0.99);
    const isLeaving = leaving.includes(place);
    return {
      ...person,
      role: place.role,
      mantra_roles: place.mantra_roles,
      club: name,
      team_name_short: code,
      jersey_number: numbers[at] ?? 0,
      quality,
      isLeaving,
      ...timeAtTheClub(place, isLeaving, random),
      ...firstPrices(place.role, quality, random),
    };
  });
}
