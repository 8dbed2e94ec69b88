import { readAgain } from '@/api/cachedReply';
import { generalApi } from '@/api/main/generalApi';
import type { Fantaleague, Fantateam } from '@/store/records/auctions';
import { changeLeague } from './changeLeague';

/** What somebody has changed about the teams, by `fantateam_id`. */
export type TeamChanges = Readonly<
  Record<string, Partial<Pick<Fantateam, 'team_name' | 'max_credits' | 'position'>>>
>;

/**
 * The service takes the whole list of teams. It is read right before, so that whoever has joined, left or renamed a
 * team meanwhile stays as he is. Rejects unless it was saved.
 */
export async function saveTeams(fantaleague_id: string, changes: TeamChanges): Promise<void> {
  await replaceTeams(fantaleague_id, (teams) =>
    teams.map((team) => ({ ...team, ...changes[team.fantateam_id] })),
  );
}

/** Lets the league's teams call in the order of these ids. */
export async function updateOrder(fantaleague_id: string, team_ids: readonly string[]): Promise<void> {
  await replaceTeams(fantaleague_id, (teams) => withPositions(teams, team_ids));
}

async function replaceTeams(
  fantaleague_id: string,
  change: (teams: readonly Fantateam[]) => Fantateam[],
): Promise<void> {
  const changeOf = ({ fantateams = [] }: Fantaleague) => ({ fantateams: change(fantateams) });
  const league = await readAgain(generalApi.endpoints.getFantaleague, { fantaleague_id });
  await changeLeague(league, changeOf(league), changeOf);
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
