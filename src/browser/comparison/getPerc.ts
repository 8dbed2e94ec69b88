import { normalize } from '@/plain/numbers';
import type { PlayerWithStats } from '@/store/records/players';
import type { Comparisons, Pair } from './comparisons';

/**
 * How good it is to get the right players for the left ones, from 0 to 100: by the fantasy averages that are
 * expected of them today. Nothing if one of them is unknown.
 */
export function getPerc(comparisons: Comparisons, players: readonly PlayerWithStats[]): number | undefined {
  const complete = comparisons.filter(([left, right]) => left && right);
  const own = complete.filter((pair) => !isExample(pair));
  const traded = own.length > 0 ? own : complete;
  let lost = 0;
  for (const pair of traded) {
    const [left, right] = pair.map((saved) => {
      const today = players.find(({ player_id }) => player_id === saved?.player_id);
      return (today ?? saved)?.xfmv;
    });
    if (left == null || right == null) return undefined;
    lost += left - right;
  }
  return normalize(lost, 1, -1, 2) * 100;
}

const isExample = ([left, right]: Pair) => Boolean(left?.isExample && right?.isExample);
