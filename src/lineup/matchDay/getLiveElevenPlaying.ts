import type { LiveMatchRecord } from '@/store/records/matches';
import { mapTeams } from '@/store/records/teams';
import type { FormationModule } from '../modules/pitchLines';
import { type Lineup, type PlayingEleven, type Records, scoringEleven } from './scoringEleven';

/** By the club's long name. */
type ByClub<Value> = Readonly<Record<string, Value | undefined>>;

/**
 * Who scores on the running match day as things stand: a player counts as long as his match has not begun.
 * Begin with no formations left, and with [0] as excluded lines.
 */
export function getLiveElevenPlaying(
  formation: FormationModule,
  formationsLeft: readonly FormationModule[],
  lineup: Lineup,
  playersById: Records,
  starters: readonly string[],
  substitutes: readonly string[],
  matchesByHome: ByClub<LiveMatchRecord>,
  matchesByAway: ByClub<LiveMatchRecord>,
  matchStates: ByClub<string>,
  excludedLines: readonly number[],
): PlayingEleven {
  const played = new Set([...starters, ...substitutes]);
  const roles = lineup.map((id) => {
    const player = playersById[id ?? ''];
    if (!id || !player?.team_name_short) return undefined;
    const club = mapTeams[player.team_name_short] ?? '';
    const isMissing =
      !played.has(id) && (matchesByHome[club] ?? matchesByAway[club]) && matchStates[club] !== 'postponed';
    return isMissing ? undefined : player.role;
  });
  return scoringEleven({
    formation,
    formationsLeft,
    excludedLines,
    lineup,
    roles,
    settlesForReserves: false,
  });
}
