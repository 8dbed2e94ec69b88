/*
 * Plays a whole season day by day and keeps the result, so that later requests for the same season
 * get the same object. Each day calls up the squads, fields two teams, plays the match and then
 * wears the players down. The link between days is the `Health` of each player, changed in place:
 * injuries and bans from one day decide who is absent on the next, so the days must run in
 * ascending order. Performances are stored by match day as they arise, and a player's entry may be
 * written twice on one day.
 */
import type { SeasonCode } from '@/store/records/players';
import { createClock } from '../clock';
import { playersOf } from '../players';
import { seededRandom } from '../random';
import { createSeason, lastDay } from '../season';
import { type MatchEvent, playMatch, type Side } from './match';
import { newPerformance, type Performance } from './performance';
import { currentSeason } from './seasonCodes';
import type { WorldPlayer } from './squad';
import { fieldTeam } from './teamSheet';

interface Health {
  /** The last match day that he misses. */
  injuredUntil: number;
  /**
   * The last match day of his ban, included; 0 means none, since match days start at 1.
   */
  suspendedUntil: number;
  /**
   * A running total for the season that is not reset after a ban.
   */
  yellowCards: number;
}

export interface PlayedSeason {
  matches: {
    day: number;
    home_team: string;
    away_team: string;
    home_result: number;
    away_result: number;
    events: MatchEvent[];
  }[];
  /** By `player_id` and match day; nothing for the days on which he was at no club. */
  performances: Map<string, (Performance | undefined)[]>;
}

const chanceOfInjury = 0.018;
const yellowCardsForBan = 5;

function healthBefore(season: SeasonCode, players: readonly WorldPlayer[]) {
  const random = seededRandom(`health/${season}`);
  return new Map<string, Health>(
    players.map(({ player_id, role }) => {
      // Goalkeepers are ruled out before the draw, so they use up no random number. Others have a
      // 3% chance to miss the start, up to a match day from 3 to 27: a second draw of 0.5 gives 3
      // + 12 = 15.
      const hurtInSummer = role !== 'P' && random() < 0.03;
      const injuredUntil = hurtInSummer ? 3 + Math.floor(25 * random()) : 0;
      return [player_id, { injuredUntil, suspendedUntil: 0, yellowCards: 0 }];
    }),
  );
}

/**
 * Returns nothing for a player who is available. Injury is looked at first, so someone both hurt
 * and banned counts as injured.
 */
function absence(health: Health, day: number): Performance | undefined {
  if (health.injuredUntil >= day) return newPerformance('infortunato', 'out');
  if (health.suspendedUntil >= day) return newPerformance('squalificato', 'out');
}

function wear(health: Health, { amm, esp }: Performance, day: number, random: () => number) {
  // Squaring the draw favours short absences: 0.5 gives `day + 3`, three match days missed. The
  // range is one to nine.
  if (random() < chanceOfInjury) health.injuredUntil = day + 1 + Math.floor(9 * random() ** 2);
  health.yellowCards += amm;
  // The check on `amm` matters: without it a player standing at five bookings would be banned
  // again after every match he played without a new one. The fifth, tenth and so on each cost one
  // match day.
  const banned = esp > 0 || (amm > 0 && health.yellowCards % yellowCardsForBan === 0);
  if (banned) health.suspendedUntil = day + 1;
}

/** Plays all match days; `season` names this row of chances. A match in the state "postponed" has no result. */
export function playSeason(
  season: string,
  players: readonly WorldPlayer[],
  matchesOf: (day: number) => { home_team: string; away_team: string; state?: string }[],
): PlayedSeason {
  const healths = healthBefore(season, players);
  const performances: PlayedSeason['performances'] = new Map(players.map((player) => [player.player_id, []]));
  const clubs = new Set(players.map(({ club }) => club));
  const squads = new Map([...clubs].map((club) => [club, players.filter((player) => player.club === club)]));

  /** Whoever can play; he stays in the state given unless he takes the field. */
  function callUp(club: string, day: number, state: 'panchina' | 'rinviata'): WorldPlayer[] {
    const squad = squads.get(club) ?? [];
    return squad.filter(({ player_id, firstDay, lastDay }) => {
      // Outside his days at the club nothing is written, which leaves a gap in his list. This
      // `lastDay` is the player's own and hides the imported one.
      if (day < firstDay || day > lastDay) return false;
      const health = healths.get(player_id);
      const absent = health && absence(health, day);
      // Doubtful on the first day after an injury. Healthy players hold 0 in `injuredUntil`, so
      // without `day > 1` they would all be doubtful on day 1.
      const isBack = health?.injuredUntil === day - 1 && day > 1;
      const days = performances.get(player_id);
      // Absent players get their entry here too, so this filter must run for its effect as well as
      // its result, even when the match is postponed.
      if (days) days[day] = absent ?? newPerformance(state, isBack ? 'doubtful' : null);
      return !absent;
    });
  }

  function takeField(club: string, day: number, random: () => number): Side {
    const team = fieldTeam(callUp(club, day, 'panchina'), random);
    for (const { player, performance } of team) {
      const days = performances.get(player.player_id);
      // Replaces the bench entry from `callUp` with the performance that `playMatch` goes on to
      // fill in. It is the same object, so goals and votes show up here without another write.
      if (days) days[day] = performance;
    }
    return { club, team, events: [] };
  }

  function playDay(day: number): PlayedSeason['matches'] {
    return matchesOf(day).flatMap(({ home_team, away_team, state }) => {
      if (state === 'postponed') {
        for (const club of [home_team, away_team]) callUp(club, day, 'rinviata');
        return [];
      }
      // Every match has its own seed, so its draws do not depend on the order of the matches
      // within a day.
      const random = seededRandom(`match/${season}/${day}/${home_team}`);
      const home = takeField(home_team, day, random);
      const away = takeField(away_team, day, random);
      const [home_result, away_result] = playMatch(home, away, random);
      // Has to follow `playMatch`, which hands out the yellow cards that `wear` counts.
      for (const { player, performance } of [...home.team, ...away.team]) {
        const health = healths.get(player.player_id);
        if (health) wear(health, performance, day, random);
      }
      const events = [...home.events, ...away.events];
      return { day, home_team, away_team, home_result, away_result, events };
    });
  }

  const matches = Array.from({ length: lastDay }, (_, place) => playDay(place + 1)).flat();
  return { matches, performances };
}

const playedSeasons = new Map<SeasonCode, PlayedSeason>();

/** What is still to come is known too. */
export function playedSeason(season: SeasonCode): PlayedSeason {
  const { matches } = createSeason(createClock());
  // Earlier seasons had the same pairings, but no match that was called off.
  const asPlanned = (day: number) => matches(day).map((match) => ({ ...match, state: undefined }));
  // The season is played only if it is not stored yet. Clearing `state` makes `playSeason` treat
  // every match of an earlier season as played.
  const played =
    playedSeasons.get(season) ??
    playSeason(season, playersOf(season), season === currentSeason ? matches : asPlanned);
  playedSeasons.set(season, played);
  return played;
}
