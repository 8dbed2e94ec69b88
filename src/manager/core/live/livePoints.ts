/*
 * Turns the lineups that score at the moment into points and goals, one result per match. The feed
 * and the calendar are first indexed by club, so that each player's state can be found through his
 * team. Each side is then summed from votes, event bonuses and training, and the defence modifier
 * is added from the same votes. The stadium goes on top for the home side and the badge for the
 * away side before goals are worked out. `teams` must be in the order of `matches`, as the two are
 * joined by index.
 */
import type { Records } from '@/lineup/matchDay/scoringEleven';
import type { BRVMatch, LivePoints, MatchSide, PlayingTeams, TrainedPlayers } from '@/store/records/game';
import type { LiveMatchRecord, LivePlayerEvents } from '@/store/records/matches';
import type { NextMatch } from '@/store/records/seasons';
import { mapTeams } from '@/store/records/teams';
import { badgeLevel, getRarity } from '../rules/awayBonus';
import { DEFAULT_VOTE, getDefenseBonus, getScore, type PlayerInfo, ratedVote } from '../rules/scoring';
import { clubMatches } from './clubMatches';

export interface DayResults {
  live: readonly LiveMatchRecord[];
  calendar: readonly NextMatch[];
  /** By `player_id`. */
  events: Readonly<Record<string, LivePlayerEvents | undefined>>;
}

/** An official reserve's points. */
const RESERVE_KEEPER = 3;
const RESERVE_PLAYER = 4;

const stadiumBonus = (side: MatchSide | undefined) =>
  side?.userItems?.find(({ item }) => item.category?.type === 'stadium')?.item.category?.bonus_value;

/** Each match as it stands. */
export function livePoints(
  matches: readonly BRVMatch[],
  teams: readonly (PlayingTeams | undefined)[],
  players: Records,
  { live, calendar, events }: DayResults,
): LivePoints[] {
  const { byHome, byAway, states } = clubMatches(live, calendar);

  /** `counts` is false for somebody whose match has begun without a vote for him. */
  function infoOf(player_id: string): PlayerInfo & { counts: boolean } {
    const club = mapTeams[players[player_id]?.team_name_short ?? ''] ?? '';
    const match = byHome[club] ?? byAway[club];
    const politico = states[club] === 'postponed';
    // A club without a match in either index is treated like one that has yet to play, so its
    // players get the default vote and not nothing.
    const isWaiting = !match || match.status === 0 || politico;
    const { vote, bonusList } = events[player_id] ?? {};
    const counts = isWaiting || ratedVote(vote) !== undefined;
    // A text such as "SV" is kept here, as it is truthy; a missing vote becomes the default while
    // waiting and null once the match has begun.
    return { vote: vote || (isWaiting ? DEFAULT_VOTE : null), bonusList, politico, counts };
  }

  function side(eleven: readonly string[], trained: TrainedPlayers = {}) {
    const infos: Record<string, PlayerInfo> = {};
    let total = 0;
    let training = 0;
    for (const [place, id] of eleven.entries()) {
      // An id without a player record stands for a reserve: 3 points at place 0, 4 at every other.
      // He gets no entry in `infos` and no training.
      if (!players[id]) {
        total += place === 0 ? RESERVE_KEEPER : RESERVE_PLAYER;
        continue;
      }
      const { counts, ...info } = infoOf(id);
      infos[id] = info;
      // His vote, events and training are all left out, but his entry in `infos` stays, because
      // the defence modifier looks at the whole eleven.
      if (!counts) continue;
      const extra = trained[id]?.value ?? 0;
      training += extra;
      total += (ratedVote(info.vote) ?? DEFAULT_VOTE) + (events[id]?.bonus ?? 0) + extra;
    }
    const { defenseBonus, goalkeeperBonus } = getDefenseBonus(eleven, infos, players);
    return { points: total + defenseBonus + goalkeeperBonus, training, defenseBonus, goalkeeperBonus };
  }

  return matches.map((match, index) => {
    const playing = teams[index];
    const home = side(playing?.homeTeam ?? [], playing?.homeTrainedPlayers);
    const away = side(playing?.awayTeam ?? [], playing?.awayTrainedPlayers);
    const homeBonus = stadiumBonus(match.team_home_info);
    // A level 3 badge gives 1.5 against a creator, so 70.5 points become 72 and the away side goes
    // from one goal to two.
    const awayBonus = match.type === 'creator' ? getRarity(badgeLevel(match.team_away_info)) : 0;
    const homePoints = home.points + (homeBonus ?? 0);
    const awayPoints = away.points + awayBonus;
    return {
      homePoints,
      awayPoints,
      homeScore: getScore(homePoints),
      awayScore: getScore(awayPoints),
      homeDefenseBonus: home.defenseBonus,
      awayDefenseBonus: away.defenseBonus,
      homeGoalkeeper: home.goalkeeperBonus,
      awayGoalkeeper: away.goalkeeperBonus,
      homeTrainingBonus: home.training,
      awayTrainingBonus: away.training,
      homeBonus,
    };
  });
}
