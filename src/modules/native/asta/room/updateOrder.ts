import { readAgain } from '@/api/cachedReply';
import { generalApi } from '@/api/main/generalApi';
import type { Fantateam } from '@/store/records/auctions';
import { changeLeague, type LeagueNotice } from './changeLeague';

/**
 * Lets the league's teams call in the order of these ids. Whoever has joined, left or renamed a team since the order
 * was shown stays as he is.
 */
export async function updateOrder(fantaleague_id: string, team_ids: readonly string[], line: LeagueNotice) {
  const league = await readAgain(generalApi.endpoints.getFantaleague, { fantaleague_id });
  const fantateams = withPositions(league.fantateams ?? [], team_ids);
  await changeLeague({ fantaleague_id, fantateams }, line);
}

/** Teams that the order does not know come last. */
function withPositions(teams: readonly Fantateam[], order: readonly string[]): Fantateam[] {
  const placeOf = ({ fantateam_id }: Fantateam) => {
    const place = order.indexOf(fantateam_id);
    return place < 0 ? order.length : place;
  };
  return [...teams]
    .sort((one, other) => placeOf(one) - placeOf(other) || one.position - other.position)
    .map((team, index) => ({ ...team, position: index + 1 }));
}
