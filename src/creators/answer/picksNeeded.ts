import { unwrap } from '@/plain/rows';
import type { AdviceData, AdviceRequest } from '@/store/records/creators';
import type { PlayerWithStats } from '@/store/records/players';

/** An eleven; whoever wants to may name substitutes too. */
const LINEUP = 11;

/** The players who can be picked, each once. Who has left the season's list cannot. */
export function candidatesOf({ players }: AdviceData, season: readonly PlayerWithStats[]): PlayerWithStats[] {
  const seasonById = unwrap(season, 'player_id');
  return [...new Set((players ?? []).flat())].flatMap((player_id) => seasonById[player_id] ?? []);
}

/** How many of the candidates an answer has to name: what was asked for, as far as there are so many. */
export function picksNeeded(
  { advice_type, advice_data }: Pick<AdviceRequest, 'advice_type' | 'advice_data'>,
  candidates: number,
): number {
  if (advice_type === 'scambio') return 0;
  const wanted = advice_type === 'formazione' ? LINEUP : (advice_data.toSelect ?? 1);
  return Math.min(wanted, candidates);
}
