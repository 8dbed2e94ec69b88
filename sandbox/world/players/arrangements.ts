import type { SeasonCode } from '@/store/records/players';
import { inventNames } from '../names';
import { seededRandom } from '../random';
import { clubs } from './clubs';
import { placeKnownPlayers } from './knownPlayers';
import { createPerson, type Person } from './people';
import { currentSeason, seasons, startYearOf } from './seasonCodes';
import { type SquadPlace, squadPlaces } from './squadPlaces';

/** Who held each place of each club's squad: first by `squadPlaces`, then by `clubs`. */
type Arrangement = Person[][];

/** Per season, how many players are new to Serie A, and how many of the others come from another club. */
const shareOfNewcomers = 0.1;
const shareOfMoves = 0.12;
const youngestAge = 17;

/** Before they came, somebody else had their places; some of the others were at other clubs. */
function seasonBefore(
  later: Arrangement,
  startYear: number,
  random: () => number,
  retired: (place: SquadPlace) => Person,
): Arrangement {
  const isNew = ({ date_of_birth }: Person) =>
    random() < shareOfNewcomers || startYear - Number(date_of_birth.slice(0, 4)) < youngestAge;
  return squadPlaces.map((place, at) => {
    const people = (later[at] ?? []).map((person) => (isNew(person) ? retired(place) : person));
    const moving = clubs.map((_, club) => club).filter(() => random() < shareOfMoves);
    const moved = [...people];
    moving.forEach((club, turn) => {
      const person = people[moving[(turn + 1) % moving.length] ?? club];
      if (person) moved[club] = person;
    });
    return moved;
  });
}

/** The current season's, then ever earlier ones: each follows from the one after it. */
function* arrange(): Generator<Arrangement, never> {
  const random = seededRandom('squads');
  const known = placeKnownPlayers();
  const names = inventNames().filter(({ name }) => !known.some((player) => player.name === name));
  let startYear = startYearOf(currentSeason);
  let people = 0;

  function nextPerson(place: SquadPlace, given = names.shift()) {
    if (!given) throw new Error('The world has run out of names');
    people += 1;
    return createPerson(given, place, startYear, 100 + people);
  }

  let arrangement = squadPlaces.map((place, at) =>
    clubs.map((_, club) => {
      const player = known.find((one) => one.place === at && one.club === club);
      return nextPerson(place, player && { ...player, country: 'Italy' });
    }),
  );
  while (true) {
    yield arrangement;
    startYear -= 1;
    arrangement = seasonBefore(arrangement, startYear, random, (place) => nextPerson(place));
  }
}

const arranging = arrange();
const arrangements: Arrangement[] = [];

export function arrangementOf(season: SeasonCode): Arrangement {
  const yearsAgo = seasons.indexOf(season);
  while (arrangements.length <= yearsAgo) arrangements.push(arranging.next().value);
  return arrangements[yearsAgo] ?? [];
}
