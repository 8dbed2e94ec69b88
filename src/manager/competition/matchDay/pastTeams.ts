import { getElevenPlaying } from '@/lineup/matchDay/getElevenPlaying';
import { crashReporter } from '@/platform/crashReporter';
import type { BRVMatch, PlayingTeams } from '@/store/records/game';
import type { GamePlayers } from '../../core/gamePlayers';
import { teamsOf } from '../../core/live/playingTeams';

/** Who scored in each match of a day that is over. A match with an odd lineup still has its result. */
export function pastTeams(matches: readonly BRVMatch[], players: GamePlayers, day: number): PlayingTeams[] {
  const elevenOf = (formation: string, ids: string[]) =>
    getElevenPlaying(formation, [], ids, players, day, [0]);
  return matches.flatMap((match) => {
    try {
      return teamsOf([match], elevenOf);
    } catch (error) {
      crashReporter.report('The elevens of a past match could not be found', error);
      return teamsOf([{ ...match, team_home_lineup: undefined, team_away_lineup: undefined }], elevenOf);
    }
  });
}
