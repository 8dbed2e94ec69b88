import { getLiveElevenPlaying } from '@/lineup/matchDay/getLiveElevenPlaying';
import type { Records } from '@/lineup/matchDay/scoringEleven';
import type { BRVLineup, BRVMatch, PlayingTeams } from '@/store/records/game';
import type { LiveMatchRecord } from '@/store/records/matches';
import type { NextMatch } from '@/store/records/seasons';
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

  function side(lineup: Pick<BRVLineup, 'formation' | 'players'> | undefined) {
    const placed = lineup?.players ?? [];
    const ids = [...placed]
      .sort((one, other) => one.position - other.position)
      .map((entry) => entry.player_id);
    if (!lineup || ids.length === 0) return { ids, eleven: [], formation: lineup?.formation ?? '' };
    const { formation, playingPlayers } = getLiveElevenPlaying(
      lineup.formation,
      [],
      ids,
      players,
      starters,
      substitutes,
      byHome,
      byAway,
      states,
      [0],
    );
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
