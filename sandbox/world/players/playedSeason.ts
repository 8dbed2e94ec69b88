import type { SeasonCode } from '@/store/records/players';
import { createClock } from '../clock';
import { playersOf } from '../players';
import { seededRandom } from '../random';
import { createSeason, lastDay } from '../season';
import { playMatch, type Side } from './match';
import { newPerformance, type Performance } from './performance';
import type { WorldPlayer } from './squad';
import { fieldTeam } from './teamSheet';

interface Health {
  /** The last match day that he misses. */
  injuredUntil: number;
  suspendedUntil: number;
  yellowCards: number;
}

export interface PlayedSeason {
  matches: { day: number; home_team: string; away_team: string; home_result: number; away_result: number }[];
  /** By `player_id` and match day; nothing for the days on which he was at no club. */
  performances: Map<string, (Performance | undefined)[]>;
}

const chanceOfInjury = 0.018;
const yellowCardsForBan = 5;

function healthBefore(season: SeasonCode, players: readonly WorldPlayer[]) {
  const random = seededRandom(`health/${season}`);
  return new Map<string, Health>(
    players.map(({ player_id, role }) => {
      const hurtInSummer = role !== 'P' && random() < 0.03;
      const injuredUntil = hurtInSummer ? 3 + Math.floor(25 * random()) : 0;
      return [player_id, { injuredUntil, suspendedUntil: 0, yellowCards: 0 }];
    }),
  );
}

function absence(health: Health, day: number): Performance | undefined {
  if (health.injuredUntil >= day) return newPerformance('infortunato', 'out');
  if (health.suspendedUntil >= day) return newPerformance('squalificato', 'out');
}

function wear(health: Health, { amm, esp }: Performance, day: number, random: () => number) {
  if (random() < chanceOfInjury) health.injuredUntil = day + 1 + Math.floor(9 * random() ** 2);
  health.yellowCards += amm;
  const banned = esp > 0 || (amm > 0 && health.yellowCards % yellowCardsForBan === 0);
  if (banned) health.suspendedUntil = day + 1;
}

/** Plays all match days; `season` names this row of chances. */
export function playSeason(
  season: string,
  players: readonly WorldPlayer[],
  matchesOf: (day: number) => { home_team: string; away_team: string }[],
): PlayedSeason {
  const healths = healthBefore(season, players);
  const performances: PlayedSeason['performances'] = new Map(players.map((player) => [player.player_id, []]));
  const clubs = new Set(players.map(({ club }) => club));
  const squads = new Map([...clubs].map((club) => [club, players.filter((player) => player.club === club)]));

  function takeField(club: string, day: number, random: () => number): Side {
    const squad = squads.get(club) ?? [];
    const available = squad.filter(({ player_id, firstDay, lastDay }) => {
      if (day < firstDay || day > lastDay) return false;
      const health = healths.get(player_id);
      const absent = health && absence(health, day);
      const isBack = health?.injuredUntil === day - 1 && day > 1;
      const days = performances.get(player_id);
      if (days) days[day] = absent ?? newPerformance('panchina', isBack ? 'doubtful' : null);
      return !absent;
    });
    const team = fieldTeam(available, random);
    for (const { player, performance } of team) {
      const days = performances.get(player.player_id);
      if (days) days[day] = performance;
    }
    return { club, team };
  }

  function playDay(day: number): PlayedSeason['matches'] {
    return matchesOf(day).map(({ home_team, away_team }) => {
      const random = seededRandom(`match/${season}/${day}/${home_team}`);
      const home = takeField(home_team, day, random);
      const away = takeField(away_team, day, random);
      const [home_result, away_result] = playMatch(home, away, random);
      for (const { player, performance } of [...home.team, ...away.team]) {
        const health = healths.get(player.player_id);
        if (health) wear(health, performance, day, random);
      }
      return { day, home_team, away_team, home_result, away_result };
    });
  }

  const matches = Array.from({ length: lastDay }, (_, place) => playDay(place + 1)).flat();
  return { matches, performances };
}

const playedSeasons = new Map<SeasonCode, PlayedSeason>();

/** What is still to come is known too. */
export function playedSeason(season: SeasonCode): PlayedSeason {
  const calendar = createSeason(createClock());
  const played = playedSeasons.get(season) ?? playSeason(season, playersOf(season), calendar.matches);
  playedSeasons.set(season, played);
  return played;
}
