/*
 * Works out how far a fixture has got at a given time and, once it has kicked off, reports the
 * score, ratings and events up to that minute. liveMatch gets a status and minute from momentOf,
 * finds the played match in playedSeason and has teamSheet list each side with only what has
 * happened by then. goalsFor counts the score from those two lists, so it agrees with the events
 * shown beside it. Nothing is stored here between calls; progress comes only from the time passed
 * in.
 */
import type { LiveMatchRecord, LivePlayerEntry } from '@/store/records/matches';
import { playersOf } from './players';
import { eventCodes, type MatchEvent } from './players/match';
import { minutesOf, type Performance, played } from './players/performance';
import { type PlayedSeason, playedSeason } from './players/playedSeason';
import { currentSeason } from './players/seasonCodes';
import { seededRandom } from './random';
import { matchPhases, type Season } from './season';

type Fixture = ReturnType<Season['matches']>[number];
type PlayedMatch = PlayedSeason['matches'][number];

interface Moment {
  status: LiveMatchRecord['status'];
  /** Of play, from 1 to 90; what was to happen in it has happened. */
  minute: number;
}

const { firstHalf, halfTime, secondHalf } = matchPhases;
/**
 * The minute shown stops at 45 and at 90, whatever lengths matchPhases gives the halves.
 */
const halfMinutes = 45;
const usualVote = 6;
/**
 * This and notPlayed travel in the same field as real ratings, so readers must tell them apart by
 * value.
 */
const withoutVote = 52;
const notPlayed = 56;

/** Where a match is, so many minutes after its kick-off. */
function momentAt(elapsed: number): Moment {
  if (elapsed < 0) return { status: 0, minute: 0 };
  // Minutes count from 1: at 0.5 elapsed it is minute 1, at 10.4 it is minute 11.
  const played = Math.floor(elapsed) + 1;
  if (elapsed < firstHalf) return { status: 1, minute: Math.min(played, halfMinutes) };
  // Minutes into the second half, again from 1; anything below 1 means the break is still on.
  const sinceBreak = played - firstHalf - halfTime;
  if (sinceBreak < 1) return { status: 2, minute: halfMinutes };
  const minute = halfMinutes + Math.min(sinceBreak, halfMinutes);
  // The minute stops rising after 45 of the half, but the status becomes 4 only once secondHalf
  // has passed.
  return { status: sinceBreak > secondHalf ? 4 : 3, minute };
}

/** Cards and changes, which a player's statistics tell; only the minute of a caution is nowhere else. */
function ownEvents(player_id: string, day: number, performance: Performance): MatchEvent[] {
  const { sub_in, sub_out, esp, amm } = performance;
  // Seeded by day and player, so repeated calls put the caution in the same minute.
  const minuteOfCaution = () => {
    const random = seededRandom(`caution/${day}/${player_id}`);
    // Falls after he came on and before his last minute. With sub_in 60, 30 minutes played and a
    // draw of 0.5 it is 60 + 1 + 14 = 75.
    return (sub_in ?? 0) + 1 + Math.floor(random() * (minutesOf(performance) - 1));
  };
  // A sending-off also uses sub_out: esp decides whether that minute becomes a red card or a
  // change, so one exit gives one event.
  return [
    ...(sub_in === null ? [] : [{ player_id, minute: sub_in, code: eventCodes.subIn }]),
    ...(amm ? [{ player_id, minute: minuteOfCaution(), code: eventCodes.yellowCard }] : []),
    ...(sub_out === null
      ? []
      : [{ player_id, minute: sub_out, code: esp ? eventCodes.redCard : eventCodes.subOut }]),
  ];
}

/** His rating moves from the usual one to the one that his statistics keep. */
function voteAt(minute: number, performance: Performance): number {
  const start = performance.sub_in ?? 0;
  if (!played(performance) || minute < start) return notPlayed;
  if (performance.vote === null) return withoutVote;
  // Capped at 1, so a player who has gone off keeps his final rating.
  const share = Math.min((minute - start) / minutesOf(performance), 1);
  // Doubling, rounding and halving gives steps of 0.5. Halfway to a vote of 7.5 is 6.75, which
  // becomes 7.
  return Math.round(2 * (usualVote + share * (performance.vote - usualVote))) / 2;
}

function teamSheet(club: string, { day, events }: PlayedMatch, { minute }: Moment): LivePlayerEntry[] {
  const { performances } = playedSeason(currentSeason);
  const squad = playersOf(currentSeason)
    .filter((player) => player.club === club)
    .flatMap((player) => {
      const performance = performances.get(player.player_id)?.[day];
      // Players with no performance that day, or who neither played nor sat on the bench, are left
      // off the sheet.
      const isThere = performance && (played(performance) || performance.state === 'panchina');
      return isThere ? { player, performance } : [];
    });
  const starts = ({ performance }: (typeof squad)[number]) => performance.state === 'titolare';
  // Starters come first because index is taken from the position in this list.
  const inOrder = [...squad.filter(starts), ...squad.filter((entry) => !starts(entry))];
  const players = inOrder.map(({ player, performance }, place) => {
    const { player_id, revidazurid_id, name, role } = player;
    // Filtering by minute hides what is still to come. events and eventsMinutes are both read from
    // this one sorted list, so their positions match.
    const happened = [
      ...events.filter((event) => event.player_id === player_id),
      ...ownEvents(player_id, day, performance),
    ]
      .filter((event) => event.minute <= minute)
      .sort((one, other) => one.minute - other.minute);
    return {
      id: revidazurid_id,
      name,
      index: place + 1,
      position: role,
      vote: voteAt(minute, performance),
      events: happened.map(({ code }) => code),
      eventsMinutes: happened.map((event) => (event.minute > halfMinutes ? event.minute : -event.minute)),
    };
  });
  const coach = { id: `all-${club}`, name: 'Allenatore', index: 99, position: 'ALL', vote: usualVote };
  return [...players, coach];
}

const { goal, penaltyScored, ownGoal } = eventCodes;

/**
 * An own goal is listed under the player who scored it, so it is counted from the other side's
 * sheet. The coach has no events and counts as none.
 */
function goalsFor(own: readonly LivePlayerEntry[], others: readonly LivePlayerEntry[]): number {
  const count = (entries: readonly LivePlayerEntry[], codes: readonly number[]) =>
    entries.flatMap(({ events = [] }) => events).filter((code) => codes.includes(code)).length;
  return count(own, [goal, penaltyScored]) + count(others, [ownGoal]);
}

export function momentOf({ match_date, state }: Fixture, now: number): Moment {
  if (state === 'postponed') return { status: 6, minute: 0 };
  return momentAt((now - Date.parse(match_date)) / 60_000);
}

/** A match as the live feed tells it: in the end just what the players' statistics count of it. */
export function liveMatch(fixture: Fixture, now: number): LiveMatchRecord {
  const { day, home_team, away_team } = fixture;
  const kickOff = Date.parse(fixture.match_date);
  const moment = momentOf(fixture, now);
  const clubs = { teamHome: home_team, teamAway: away_team };
  const isHome = (match: PlayedMatch) => match.day === day && match.home_team === home_team;
  // Before kick-off and for a postponed match the minute is 0, so the result is not even looked up
  // and cannot leak into the record.
  const match = moment.minute > 0 ? playedSeason(currentSeason).matches.find(isHome) : undefined;
  if (!match) return { ...clubs, status: moment.status, goalHome: 0, goalAway: 0 };

  const playersHome = teamSheet(home_team, match, moment);
  const playersAway = teamSheet(away_team, match, moment);
  return {
    ...clubs,
    status: moment.status,
    goalHome: goalsFor(playersHome, playersAway),
    goalAway: goalsFor(playersAway, playersHome),
    fhDate: kickOff,
    ...(moment.status > 2 && { shDate: kickOff + (firstHalf + halfTime) * 60_000 }),
    playersHome,
    playersAway,
  };
}
