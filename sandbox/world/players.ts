import type { SeasonCode } from '@/store/records/players';
import { arrangementOf } from './players/arrangements';
import { clubStrengths, clubs, teamCode } from './players/clubs';
import type { Person } from './players/people';
import { firstPrices } from './players/prices';
import { currentSeason } from './players/seasonCodes';
import { type SquadPlace, squadPlaces } from './players/squadPlaces';
import { seededRandom, shuffled } from './random';
import { lastDay as lastDayOfSeason } from './season';

type Prices = ReturnType<typeof firstPrices>;

/** A player at his club in one season. */
export interface WorldPlayer extends Person, Prices, Pick<SquadPlace, 'role' | 'mantra_roles'> {
  /** The club's long name, as matches carry it. */
  club: string;
  team_name_short: string;
  jersey_number: number;
  /** From 0 to 1. */
  quality: number;
  /** The match days of his time at the club: some come in January, some leave. */
  firstDay: number;
  lastDay: number;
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

function timeAtTheClub({ role, rank }: SquadPlace, random: () => number) {
  const draw = role === 'P' || rank === 1 ? 1 : random();
  return {
    firstDay: draw < 0.04 ? lastDayBeforeWinterMarket + 1 : 1,
    lastDay: draw > 0.04 && draw < 0.08 ? lastDayBeforeWinterMarket : lastDayOfSeason,
  };
}

function createSquads(season: SeasonCode): WorldPlayer[] {
  const arrangement = arrangementOf(season);
  return clubs.flatMap((club, clubPlace) => {
    const random = seededRandom(`squad/${season}/${club}`);
    const numbers = jerseyNumbers(random);
    return squadPlaces.flatMap((place, at) => {
      const person = arrangement[at]?.[clubPlace];
      if (!person) return [];
      const strength = 0.45 * place.rank + 0.35 * (clubStrengths[club] ?? 0) + 0.25 * random() - 0.05;
      const quality = Math.min(Math.max(strength, 0.02), 0.99);
      return {
        ...person,
        role: place.role,
        mantra_roles: place.mantra_roles,
        club,
        team_name_short: teamCode(club),
        jersey_number: numbers[at] ?? 0,
        quality,
        ...timeAtTheClub(place, random),
        ...firstPrices(place.role, quality, random),
      };
    });
  });
}

const squads = new Map<SeasonCode, readonly WorldPlayer[]>();

/** Club by club. None for a season outside `seasons`. */
export function playersOf(season: SeasonCode): readonly WorldPlayer[] {
  const players = squads.get(season) ?? createSquads(season);
  squads.set(season, players);
  return players;
}

/** The current season's 580 players. */
export const worldPlayers = playersOf(currentSeason);
