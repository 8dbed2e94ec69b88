import { settings } from '../settings';
import type { Clock } from './clock';
import { clubs } from './players/clubs';
import { seededId, seededRandom, shuffled } from './random';

const minute = 60_000;
const hour = 60 * minute;
const week = 7 * 24 * hour;
/** In minutes, with what the referee adds to each half. */
export const matchPhases = { firstHalf: 47, halfTime: 15, secondHalf: 48 };
export const matchMinutes = Object.values(matchPhases).reduce((sum, phase) => sum + phase);
const matchLength = matchMinutes * minute;
/** Hours from the first kick-off of a match day to each of the ten, in the rhythm of a weekend. */
const kickOffHours = [0, 18, 18, 21, 24, 40, 42, 42, 45, 48];
export const lastDay = 2 * (clubs.length - 1);
/** One match of the day on which the sandbox starts is called off and not made up before the season ends. */
const postponed = { day: settings.matchDay, place: 5 };

/** Everybody meets everybody twice, the second time at the other club's ground. */
function pairings(day: number): { home: string; away: string }[] {
  const [fixed = '', ...turning] = shuffled(clubs, seededRandom('calendar'));
  const round = (day - 1) % turning.length;
  const circle = [fixed, ...turning.slice(round), ...turning.slice(0, round)];
  const secondHalf = day > turning.length;
  return circle.slice(0, circle.length / 2).map((one, place) => {
    const other = circle[circle.length - 1 - place] ?? '';
    // A club moves one place a round, so this sends it home and away in turn; the fixed one needs the round.
    const swapped = ((place || round) % 2 === 1) !== secondHalf;
    return swapped ? { home: other, away: one } : { home: one, away: other };
  });
}

/** The Serie A season, laid so that a match day is about to begin when the sandbox starts. */
export function createSeason(clock: Clock) {
  let firstKickOff = 0;

  function setNextDay(day: number) {
    const nextFullHour = Math.ceil(clock.now() / hour) * hour;
    firstKickOff = nextFullHour + (settings.hoursToKickOff - 1) * hour - (day - 1) * week;
  }
  setNextDay(settings.matchDay);

  return {
    setNextDay,
    /** Lays the season so that the day's match at that place began so many minutes ago. */
    setKickOff(day: number, place: number, minutesAgo: number) {
      const sinceFirst = (day - 1) * week + (kickOffHours[place] ?? 0) * hour;
      firstKickOff = clock.now() - minutesAgo * minute - sinceFirst;
    },
    start: () => firstKickOff,
    end: () => firstKickOff + lastDay * week,

    /** The day stays "next" until its last match is over; after the season's last one it is 0. */
    nextDay(): number {
      const dayLength = Math.max(...kickOffHours) * hour + matchLength;
      const daysOver = Math.floor((clock.now() - firstKickOff - dayLength) / week) + 1;
      return daysOver >= lastDay ? 0 : Math.max(daysOver, 0) + 1;
    },

    matches(day: number) {
      const dayStart = firstKickOff + (day - 1) * week;
      return pairings(day).map(({ home, away }, place) => {
        const kickOff = dayStart + (kickOffHours[place] ?? 0) * hour;
        const isPostponed = day === postponed.day && place === postponed.place;
        const state = clock.now() >= kickOff + matchLength ? 'finished' : 'scheduled';
        return {
          calendar_match_id: seededId(`match/${day}/${home}`),
          day,
          home_team: home,
          away_team: away,
          match_date: new Date(kickOff).toISOString(),
          state: isPostponed ? 'postponed' : state,
        };
      });
    },
  };
}

export type Season = ReturnType<typeof createSeason>;
