import { normalize, roundTo } from '@/plain/numbers';
import type { CalendarMatch, StandingsRow } from '@/store/records/matches';
import type { ClubTier, NextMatch, TeamStrength, TeamValues } from '@/store/records/seasons';
import { activeTeams, mapTeams } from '@/store/records/teams';
import { getLayerForTeam } from './clubTiers';

export type PlayedMatch = Pick<
  CalendarMatch,
  'day' | 'home_team' | 'away_team' | 'home_result' | 'away_result'
>;
export type NextClubs = Pick<NextMatch, 'home_team' | 'away_team'>;
export type ClubGoals = Pick<StandingsRow, 'name' | 'scores_for' | 'scores_against'>;

/** A played match from one club's side. */
interface ClubMatch {
  day: number;
  opponent: string;
  scored: number;
  conceded: number;
}

/** The goals that count as nothing and as everything. */
type Bounds = readonly [worst: number, best: number];

interface GoalBounds {
  scored: Bounds;
  conceded: Bounds;
}

const recentDays = 5;

function matchesOf(club: string, matches: readonly PlayedMatch[]): ClubMatch[] {
  return matches.flatMap(({ day, home_team, away_team, home_result, away_result }) => {
    const [home, away] = [home_result ?? 0, away_result ?? 0];
    if (away_team === club) return { day, opponent: home_team, scored: away, conceded: home };
    return home_team === club ? { day, opponent: away_team, scored: home, conceded: away } : [];
  });
}

export function getOpponent(club: string, nextMatches: readonly NextClubs[]): string | undefined {
  const next = nextMatches.find(({ home_team, away_team }) => home_team === club || away_team === club);
  return next?.home_team === club ? next.away_team : next?.home_team;
}

/** The match days on which the club met one of that tier. */
export function getDaysForLayer(
  matches: readonly PlayedMatch[],
  club: string,
  tier: ClubTier | undefined,
): number[] {
  return againstTier(matchesOf(club, matches), tier).map(({ day }) => day);
}

function againstTier(matches: readonly ClubMatch[], tier: ClubTier | undefined): ClubMatch[] {
  return tier ? matches.filter(({ opponent }) => getLayerForTeam(opponent) === tier) : [];
}

/** A season's goals run from the fewest to the most that a club has; a handful of goals conceded is forgiven. */
function seasonBounds(standings: readonly ClubGoals[]): GoalBounds {
  const scored = standings.map(({ scores_for }) => scores_for);
  const conceded = standings.map(({ scores_against }) => scores_against);
  const [most, fewest] = [Math.max(...conceded), Math.min(...conceded)];
  // Early in the season there is no room for it between the clubs: the scale would shrink to nothing or turn round.
  const isWide = most - 2 > fewest + 1;
  return {
    scored: [Math.min(...scored), Math.max(...scored)],
    conceded: isWide ? [most - 2, fewest + 1] : [most, fewest],
  };
}

function matchBounds(standings: readonly ClubGoals[], daysPlayed: number): GoalBounds {
  const perMatch = (goals: number[]) => {
    const inOrder = goals.map((count) => roundTo(count / daysPlayed, 2)).sort((one, other) => one - other);
    return [inOrder[0] ?? Number.NaN, inOrder.at(-1) ?? Number.NaN] as const;
  };
  const [fewest, most] = perMatch(standings.map(({ scores_against }) => scores_against));
  return { scored: perMatch(standings.map(({ scores_for }) => scores_for)), conceded: [most, fewest] };
}

const share = (goals: number | undefined, [worst, best]: Bounds) =>
  normalize(goals ?? Number.NaN, worst, best, 2);

/** What the matches are worth together, divided by `count`. */
function averageShares(matches: readonly ClubMatch[], bounds: GoalBounds, count: number) {
  const average = (figure: keyof GoalBounds) =>
    roundTo(matches.reduce((sum, match) => sum + share(match[figure], bounds[figure]), 0) / count, 2);
  return { attack: average('scored'), defense: average('conceded') };
}

/** Each win counts 1 and each draw half. */
function recentPoints(matches: readonly ClubMatch[]): number {
  const recent = [...matches].sort((one, other) => other.day - one.day).slice(0, recentDays);
  const points = recent.map(({ scored, conceded }) => (Math.sign(scored - conceded) + 1) / 2);
  return points.reduce((sum, point) => sum + point, 0) / recent.length;
}

/** How strong each club of the season is, also against opponents like its next one. Empty without next matches. */
export function getTeamsValues(
  standings: readonly ClubGoals[],
  playedMatches: readonly PlayedMatch[],
  nextMatches: readonly NextClubs[],
): TeamValues {
  if (nextMatches.length === 0) return {};
  const inSeason = seasonBounds(standings);
  const inMatch = matchBounds(standings, Math.max(...playedMatches.map(({ day }) => day)));

  function strengthOf(club: string): TeamStrength {
    const row = standings.find(({ name }) => name === club);
    const matches = matchesOf(club, playedMatches);
    const lastDay = Math.max(...matches.map(({ day }) => day));
    const lastFive = averageShares(
      matches.filter(({ day }) => day > lastDay - recentDays),
      inMatch,
      recentDays,
    );
    const likeNext = againstTier(matches, getLayerForTeam(getOpponent(club, nextMatches)));
    const againstLikeNext = averageShares(likeNext, inMatch, likeNext.length);
    return {
      attack: share(row?.scores_for, inSeason.scored),
      defense: share(row?.scores_against, inSeason.conceded),
      attack_5: lastFive.attack,
      defense_5: lastFive.defense,
      attackLayer: againstLikeNext.attack,
      defenseLayer: againstLikeNext.defense,
      layerMatchesLayer: likeNext.length,
      winLoss: recentPoints(matches),
    };
  }

  const clubs = activeTeams.flatMap((code) => mapTeams[code] ?? []);
  return Object.fromEntries(clubs.map((club) => [club, strengthOf(club)]));
}
