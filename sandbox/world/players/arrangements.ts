import { playerOverridable } from '@/store/records/playerOverridable';
import type { SeasonCode } from '@/store/records/players';
import { inventNames, type Named } from '../names';
import { seededRandom, shuffled } from '../random';
import { clubs } from './clubs';
import { createPerson, type Person } from './people';
import { currentSeason, seasons, startYearOf } from './seasonCodes';
import { type SquadPlace, squadPlaces } from './squadPlaces';

/** Who held each place of each club's squad: first by `squadPlaces`, then by `clubs`. */
type Arrangement = Person[][];

/** Per season, how many players are new to Serie A, and how many of the others come from another club. */
const shareOfNewcomers = 0.1;
const shareOfMoves = 0.12;
const youngestAge = 17;

/** The players whose two roles the app knows, each in a place that leaves both open. */
function placeKnownPlayers(random: () => number) {
  const known = new Map<string, Named>();
  const free = shuffled(
    squadPlaces.flatMap((place, at) => clubs.map((_, club) => ({ place, key: `${at}/${club}` }))),
    random,
  );
  for (const player of Object.values(playerOverridable)) {
    const found = free.findIndex(({ place }) => place.role === player.role && place.change === player.change);
    const [taken] = free.splice(found, 1);
    if (taken) known.set(taken.key, { ...player, country: 'Italy' });
  }
  return known;
}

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
  const known = placeKnownPlayers(random);
  const knownNames = new Set(Object.values(playerOverridable).map(({ name }) => name));
  const names = inventNames().filter(({ name }) => !knownNames.has(name));
  let startYear = startYearOf(currentSeason);
  let people = 0;

  function nextPerson(place: SquadPlace, given = names.shift()) {
    if (!given) throw new Error('The world has run out of names');
    people += 1;
    return createPerson(given, place, startYear, 100 + people);
  }

  let arrangement = squadPlaces.map((place, at) =>
    clubs.map((_, club) => nextPerson(place, known.get(`${at}/${club}`))),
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
