/*
 * Works out, for both sides of each match, the full list of placed players and those among them
 * who score now. `playingTeams` prepares the state of the real matches and hands `teamsOf` a
 * function that picks the scoring players. `teamsOf` knows nothing of live data, so another way of
 * picking can be passed to it. Results keep the order of `matches`, which `livePoints` relies on.
 */
import { getLiveElevenPlaying } from '@/lineup/matchDay/getLiveElevenPlaying';
import type { PlayingEleven, Records } from '@/lineup/matchDay/scoringEleven';
import type { BRVMatch, PlayingTeams } from '@/store/records/game';
import type { LiveMatchRecord } from '@/store/records/matches';
import type { NextMatch } from '@/store/records/seasons';
import { LINEUP_SIZE } from '../rules/gameConstants';
import { clubMatches } from './clubMatches';

export interface MatchSheets {
  live: readonly LiveMatchRecord[];
  calendar: readonly NextMatch[];
  starters: readonly string[];
  substitutes: readonly string[];
}

/** Who scores in each of the matches as things stand. */
export function playingTeams(
  matches: readonly BRVMatch[],
  players: Records,
  { live, calendar, starters, substitutes }: MatchSheets,
): PlayingTeams[] {
  // Before the whistle nobody is on a match sheet, and nobody is missing.
  const begun = live.filter(({ status }) => status !== 0);
  const { byHome, byAway, states } = clubMatches(begun, calendar);

  return teamsOf(matches, (formation, ids) =>
    getLiveElevenPlaying(formation, [], ids, players, starters, substitutes, byHome, byAway, states, [0]),
  );
}

/** Both sides of each match; `elevenOf` finds who scores. */
export function teamsOf(
  matches: readonly BRVMatch[],
  elevenOf: (formation: string, ids: string[]) => PlayingEleven,
): PlayingTeams[] {
  function side(lineup: BRVMatch['team_home_lineup']) {
    // `position` is the index into this list and an empty place stays an empty string, so ids must
    // not be shifted together. If two players share a position, the later one stays.
    const ids = Array<string>(LINEUP_SIZE).fill('');
    for (const { player_id, position } of lineup?.players ?? []) ids[position] = player_id;
    // Without a formation or a single player `elevenOf` is not asked; the side then has an empty
    // eleven and scores nothing.
    if (!lineup?.formation || !ids.some(Boolean)) return { ids, eleven: [], formation: '' };
    const { formation, playingPlayers } = elevenOf(lineup.formation, ids);
    return { ids, eleven: playingPlayers, formation };
  }

  return matches.map((match) => {
    const home = side(match.team_home_lineup);
    const away = side(match.team_away_lineup);
    return {
      homePlayers: home.ids,
      awayPlayers: away.ids,
      homeTrainedPlayers: match.home_trained_players,
      awayTrainedPlayers: match.away_trained_players,
      homeTeam: home.eleven,
      awayTeam: away.eleven,
      homeFormation: home.formation,
      awayFormation: away.formation,
    };
  });
}
