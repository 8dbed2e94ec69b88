import appConfig from '@/config';
import { isRated } from '@/players/score/matchDayCounts';
import type { FormationModule } from '../modules/pitchLines';
import { type Lineup, type PlayingEleven, type Records, scoringEleven } from './scoringEleven';

/** Who scored on a finished match day. Begin with no formations left, and with [0] as excluded lines. */
export function getElevenPlaying(
  formation: FormationModule,
  formationsLeft: readonly FormationModule[],
  lineup: Lineup,
  playersById: Records,
  matchDay: number | string | undefined,
  excludedLines: readonly number[],
): PlayingEleven {
  const day = Number.parseInt(`${matchDay}`, 10);
  const roles = lineup.map((id) => {
    const player = playersById[id ?? ''];
    const row = player?.gamestats?.find((own) => own.day === day && own.season === appConfig.currentSeason);
    // When a match is postponed its players score a fixed mark.
    return row && (row.politico || isRated(row)) ? player?.role : undefined;
  });
  return scoringEleven({ formation, formationsLeft, excludedLines, lineup, roles, settlesForReserves: true });
}
