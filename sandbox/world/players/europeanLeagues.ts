import { convertMedians } from '@/players/file/auctionFigures';
import type { ConvertedPlayer } from '@/store/records/playerFile';
import { eurolegheTeams } from '@/store/records/teams';
import { inventNames } from '../names';
import { seededRandom, shuffled } from '../random';
import { matchDayRows } from './matchDayRows';
import { createPerson } from './people';
import { playSeason } from './playedSeason';
import { playerRecord } from './playerFile';
import { currentSeason, nextSeason, startYearOf } from './seasonCodes';
import { createSquad, type WorldPlayer } from './squad';
import { squadPlaces } from './squadPlaces';

const clubs = Object.entries(eurolegheTeams).map(([code, name = code]) => ({ code, name }));
/** Only those who play often are listed. */
const leastRank = 0.5;
const firstNumber = 5000;

/** From the end of the row of names: Serie A takes its players from the beginning. */
function foreignNames() {
  const places = clubs.length * squadPlaces.filter(({ rank }) => rank >= leastRank).length;
  return inventNames()
    .reverse()
    .sort((one, other) => Number(one.country === 'Italy') - Number(other.country === 'Italy'))
    .slice(0, places);
}

function createSquads(): WorldPlayer[] {
  const names = foreignNames();
  return clubs.flatMap(({ code, name }) => {
    const people = squadPlaces.map((place) => {
      const named = place.rank >= leastRank ? names.pop() : undefined;
      return named && createPerson(named, place, startYearOf(currentSeason), firstNumber + names.length);
    });
    const strength = 0.5 + 0.45 * seededRandom(`strength/${name}`)();
    return createSquad({ season: currentSeason, name, code, strength }, people);
  });
}

/** Everybody against somebody from any league: nobody looks at these matches themselves. */
function matchesOf(day: number) {
  const drawn = shuffled(clubs, seededRandom(`european matches/${day}`));
  const away = drawn.splice(0, drawn.length / 2);
  return drawn.map(({ name }, place) => ({ home_team: name, away_team: away[place]?.name ?? '' }));
}

let known: { players: WorldPlayer[]; season: ReturnType<typeof playSeason> } | undefined;

/** The best players of the other European leagues, in the form in which the app keeps records of its own files. */
export function europeanPlayers(untilDay: number): ConvertedPlayer[] {
  if (!known) {
    const players = createSquads();
    known = { players, season: playSeason('european leagues', players, matchesOf) };
  }
  const { players, season } = known;
  return players.map((player) => {
    const record = playerRecord(player, currentSeason, untilDay, season);
    return {
      ...record,
      ...convertMedians(record),
      season: player.isLeaving ? currentSeason : nextSeason,
      gamestats: matchDayRows(record, currentSeason),
    };
  });
}
