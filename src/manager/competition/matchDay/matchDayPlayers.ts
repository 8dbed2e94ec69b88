import type { BRVMatch } from '@/store/records/game';
import type { LiveMatchRecord, LivePlayerEvents } from '@/store/records/matches';
import type { PlayerWithStats } from '@/store/records/players';
import type { NextMatch } from '@/store/records/seasons';
import { mapTeams } from '@/store/records/teams';
import type { GamePlayers } from '../../core/gamePlayers';

type Phase = 'toCome' | 'running' | 'over' | 'suspended' | 'postponed';

/** A club's match of the running day. */
interface ClubMatch extends Pick<NextMatch, 'home_team' | 'away_team'> {
  match_date?: string;
  /** Absent when it should have begun and nothing is heard of it. */
  phase?: Phase;
}

/** Somebody in a lineup, with what he has done so far on the running day. */
export interface MatchDayPlayer
  extends PlayerWithStats,
    Partial<Pick<LivePlayerEvents, 'vote' | 'bonus' | 'bonusList'>> {
  /** What his training is worth to each side; below 0 it costs. */
  homeTrainingBonus?: number;
  awayTrainingBonus?: number;
  /** He is, or was, on the pitch. */
  isPlaying: boolean;
  match?: ClubMatch;
}

export interface RunningDay {
  live: readonly LiveMatchRecord[];
  calendar: readonly NextMatch[];
  /** By `player_id`. */
  events: Readonly<Record<string, LivePlayerEvents | undefined>>;
  /** The `player_id`s on the match sheets who have played. */
  onPitch: ReadonlySet<string>;
}

/** By a live record's status. */
const phases: readonly Phase[] = [
  'toCome',
  'running',
  'running',
  'running',
  'over',
  'suspended',
  'postponed',
];

/** By the club's long name. The feed may know a match long before it begins. */
function clubMatches({ live, calendar }: RunningDay, now: number): Map<string, ClubMatch> {
  const matches = new Map<string, ClubMatch>();
  const add = (match: ClubMatch) => {
    matches.set(match.home_team, match);
    matches.set(match.away_team, match);
  };
  for (const { home_team, away_team, match_date, state } of calendar) {
    const isLater = Date.parse(match_date) > now;
    const phase = isLater ? 'toCome' : state === 'postponed' ? 'postponed' : undefined;
    add({ home_team, away_team, match_date, phase });
  }
  const postponed = calendar.filter(({ state }) => state === 'postponed').map(({ home_team }) => home_team);
  for (const { teamHome, teamAway, status } of live) {
    const phase = postponed.includes(teamHome) ? 'postponed' : phases[status];
    add({ ...matches.get(teamHome), home_team: teamHome, away_team: teamAway, phase });
  }
  return matches;
}

/** The players of both lineups, by `player_id`. */
export function matchDayPlayers(
  ids: readonly string[],
  { home_trained_players, away_trained_players }: BRVMatch,
  players: GamePlayers,
  day: RunningDay,
  now: number,
): Record<string, MatchDayPlayer | undefined> {
  const matches = clubMatches(day, now);
  return Object.fromEntries(
    ids.flatMap((id) => {
      const player = players[id];
      if (!player) return [];
      const { vote, bonus, bonusList } = day.events[id] ?? {};
      const known: MatchDayPlayer = {
        ...player,
        vote,
        bonus,
        bonusList,
        homeTrainingBonus: home_trained_players?.[id]?.value,
        awayTrainingBonus: away_trained_players?.[id]?.value,
        isPlaying: day.onPitch.has(id),
        match: matches.get(mapTeams[player.team_name_short] ?? ''),
      };
      return [[id, known]];
    }),
  );
}
