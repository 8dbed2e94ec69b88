import { normalize } from '@/plain/numbers';
import type { ClassicRole, PlayersBySeason, SeasonCode } from '@/store/records/players';
import type { PlayerTableRow } from '../table/PlayerTableRow';
import type { StatisticId } from './advancedStats';

type Scale = readonly [lower: number, upper: number];
type Compared = Partial<PlayerTableRow>;

/** Where the averages of each role usually lie. */
const minMaxByRole: Readonly<Record<ClassicRole, { mv: Scale; fmv: Scale }>> = {
  P: { mv: [5.5, 6.25], fmv: [3.5, 5.75] },
  D: { mv: [5, 6.5], fmv: [5, 7] },
  C: { mv: [5.5, 6.5], fmv: [5.5, 7.5] },
  A: { mv: [5.5, 6.75], fmv: [6.75, 9] },
};

const averages: Partial<Record<StatisticId, 'mv' | 'fmv'>> = {
  mv: 'mv',
  mv_5: 'mv',
  fmv: 'fmv',
  fmv_5: 'fmv',
};

/**
 * The width of a player's bar beside another player's. A longer bar is always a larger value, also where less
 * is better; a value that is no number has no bar.
 */
export function getBarSize(
  id: StatisticId,
  player: Compared,
  other: Compared | null | undefined,
  players: PlayersBySeason,
  seasons: readonly [SeasonCode, SeasonCode],
  maxWidth = 60,
): number {
  const value = player[id];
  if (id === 'price' || typeof value !== 'number') return 0;
  const average = averages[id];
  const scale = average
    ? scaleOfRoles(average, player.role, other?.role)
    : scaleOfSeasons(id, players, seasons);
  return scale ? (normalize(value, ...scale, 2) ?? 0) * maxWidth : 0;
}

/** Both players' bars share one scale. */
function scaleOfRoles(average: 'mv' | 'fmv', own?: ClassicRole, others = own): Scale | undefined {
  if (!own || !others) return undefined;
  const [lower, upper] = minMaxByRole[own][average];
  const [otherLower, otherUpper] = minMaxByRole[others][average];
  return [Math.min(lower, otherLower), Math.max(upper, otherUpper)];
}

/** The first season's range, if anybody has a value in each of the two. */
function scaleOfSeasons(
  id: StatisticId,
  players: PlayersBySeason,
  seasons: readonly [SeasonCode, SeasonCode],
): Scale | undefined {
  const [first, second] = seasons.map((season) =>
    (players[season] ?? [])
      .map((player: PlayerTableRow) => player[id])
      .filter((value) => typeof value === 'number'),
  );
  if (!first?.length || !second?.length) return undefined;
  return [Math.min(...first), Math.max(...first)];
}
