import { type Lineup, scoringEleven } from '@/lineup/matchDay/scoringEleven';
import { livePoints } from '@/manager/core/live/livePoints';
import { teamsOf } from '@/manager/core/live/playingTeams';
import { badgeLevel, getRarity } from '@/manager/core/rules/awayBonus';
import { venueOf } from '@/manager/shared/ownedStructure';
import type { BRVMatch, TrainedPlayers } from '@/store/records/game';
import type { NextMatch } from '@/store/records/seasons';
import { mapTeams } from '@/store/records/teams';
import type { Context } from '../../context';
import type { Manager, StoredMatch } from '../../state/game';
import { structures } from '../../world/game/catalogue';
import { dayResults } from '../../world/game/dayResults';
import { worldPlayers } from '../../world/players';
import { playedSeason } from '../../world/players/playedSeason';
import { currentSeason } from '../../world/players/seasonCodes';
import { seededRandom } from '../../world/random';
import { givePrize } from './events';
import { fullMatch } from './matchViews';
import { giveRewards } from './rewards';
import { isPerson } from './stages';

const players = Object.fromEntries(worldPlayers.map((player) => [player.player_id, player]));

type KnownBefore = 'match_id' | 'type' | 'day' | 'team_home' | 'team_away' | 'creator_id' | 'extracted';

/** What a match keeps of its day. Nobody can count it again later: each figure that the match has room for is here. */
type Outcome = { [Name in Exclude<keyof StoredMatch, KnownBefore>]: StoredMatch[Name] };

/** What a side wins or loses, by the difference in goals. Its headquarters make more of a victory. */
function rankingPoints({ type }: Pick<BRVMatch, 'type'>, difference: number, side?: Manager): number {
  if (type === 'friendly') return 0;
  if (difference > 0) return Math.round((10 + 2 * Math.min(difference, 5)) * victoryFactor(side));
  if (difference === 0) return 4;
  return type === 'creator' ? 0 : -5;
}

const victoryFactor = (side?: Manager) =>
  structures.find(({ item_id }) => item_id === side?.structures.hq)?.category.bonus_value ?? 1;

/** What somebody has won whose matches nobody can look at. */
const unseenPoints = (day: number, user_id: string) =>
  Math.round(50 * seededRandom(`gain/${day}/${user_id}`)()) - 18;

/** Nobody falls below 0, but only the whole day's sum counts for that: it is what the matches' points add up to. */
function givePoints(context: Context, day: number, won: ReadonlyMap<string, number>) {
  for (const manager of Object.values(context.state.game.managers)) {
    const { user_id } = manager;
    const change = won.get(user_id) ?? (isPerson(context, user_id) ? undefined : unseenPoints(day, user_id));
    if (change === undefined) continue;
    const points = Math.max(0, manager.points + change);
    manager.gains = { day, points: points - manager.points };
    manager.points = points;
  }
}

/** Whom a training counts for: in place of a match that was called off there is the same 6 for everybody. */
function trainedInPlay(trained: TrainedPlayers = {}, calendar: readonly NextMatch[]): TrainedPlayers {
  const calledOff = calendar.filter(({ state }) => state === 'postponed');
  const idle = calledOff.flatMap(({ home_team, away_team }) => [home_team, away_team]);
  const plays = (player_id: string) =>
    !idle.includes(mapTeams[players[player_id]?.team_name_short ?? ''] ?? '');
  return Object.fromEntries(Object.entries(trained).filter(([player_id]) => plays(player_id)));
}

/** Who scores once the day is over, by the same statistics in which everybody looks it up later. */
function finalTeams(matches: readonly BRVMatch[], day: number) {
  const { performances } = playedSeason(currentSeason);
  const roleOf = (id: Lineup[number]) => {
    const performance = performances.get(id ?? '')?.[day];
    const counts = performance?.vote || performance?.state === 'rinviata';
    return counts ? players[id ?? '']?.role : undefined;
  };
  const rules = { formationsLeft: [], excludedLines: [0], settlesForReserves: true };
  return teamsOf(matches, (formation, lineup) =>
    scoringEleven({ ...rules, formation, lineup, roles: lineup.map(roleOf) }),
  );
}

/** Ends a match day: stores the results, and gives the managers their points and medals. */
export function settle(context: Context, day: number) {
  const { managers, matches } = context.state.game;
  const open = matches.filter((match) => match.day === day && match.result_home === null && match.team_home);
  if (open.length === 0) return;
  const results = dayResults(context.season, day);
  const full = open.map((match) => {
    const played = fullMatch(context, match);
    const home_trained_players = trainedInPlay(played.home_trained_players, results.calendar);
    const away_trained_players = trainedInPlay(played.away_trained_players, results.calendar);
    return { ...played, home_trained_players, away_trained_players };
  });
  const points = livePoints(full, finalTeams(full, day), players, results);
  const won = new Map<string, number>();
  const win = (user_id: string, change?: number | null) =>
    won.set(user_id, (won.get(user_id) ?? 0) + (change ?? 0));

  for (const [index, match] of open.entries()) {
    const end = points[index];
    const played = full[index];
    if (!end || !played) continue;
    const difference = end.homeScore - end.awayScore;
    const home = managers[match.team_home];
    const away = managers[match.team_away];
    Object.assign(match, {
      team_home_lineup: played.team_home_lineup,
      team_away_lineup: played.team_away_lineup,
      home_trained_players: played.home_trained_players,
      away_trained_players: played.away_trained_players,
      stadium_id: venueOf(played)?.item_id,
      result_home: end.homeScore,
      result_away: end.awayScore,
      points_home: end.homePoints,
      points_away: end.awayPoints,
      defense_bonus_home: end.homeDefenseBonus,
      defense_bonus_away: end.awayDefenseBonus,
      goalkeeper_bonus_home: end.homeGoalkeeper,
      goalkeeper_bonus_away: end.awayGoalkeeper,
      home_bonus: end.homeBonus ?? 0,
      away_bonus: match.type === 'creator' ? getRarity(badgeLevel(played.team_away_info)) : 0,
      ranking_points_home: rankingPoints(match, difference, home),
      ranking_points_away: rankingPoints(match, -difference, away),
    } satisfies Outcome);
    if (match.type === 'ranked') win(match.team_home, match.ranking_points_home);
    win(match.team_away, match.ranking_points_away);
    const isMedal = match.type === 'creator' && difference < 0 && match.creator_id;
    if (isMedal && away) givePrize(away, day);
    if (isMedal && away && !away.medals.includes(isMedal)) away.medals.push(isMedal);
  }
  giveRewards(context, open);
  givePoints(context, day, won);
}
