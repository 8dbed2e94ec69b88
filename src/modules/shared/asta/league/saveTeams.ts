import { readAgain } from '@/api/cachedReply';
import { generalApi } from '@/api/main/generalApi';
import type { Fantaleague, Fantateam } from '@/store/records/auctions';
import { readLeague } from '../records/readLeague';
import { changeLeague } from './changeLeague';

/** What somebody has changed about the teams, by `fantateam_id`. */
export type TeamChanges = Readonly<
  Record<string, Partial<Pick<Fantateam, 'team_name' | 'max_credits' | 'position'>>>
>;

/**
 * The service takes the whole list of teams. It is read right before, so that whoever has joined, left or renamed a
 * team meanwhile stays as he is. Rejects unless it was saved.
 *
 * Prices are reckoned by the league's own credits, so these are written down with new budgets. Releases leave them as
 * they are; budgets that were handed out are the league's credits if most teams have got the same.
 */
export async function saveTeams(
  fantaleague_id: string,
  changes: TeamChanges,
  { isHandedOut = false } = {},
): Promise<void> {
  const hasBudgets = Object.values(changes).some(({ max_credits }) => max_credits !== undefined);
  await changeNow(fantaleague_id, (league) => {
    const fantateams = (league.fantateams ?? []).map((team) => ({ ...team, ...changes[team.fantateam_id] }));
    if (!hasBudgets) return { fantateams };
    const { num_credits } = readLeague(league);
    return { fantateams, num_credits: (isHandedOut && creditsOfMost(fantateams)) || num_credits };
  });
}

/** Gives the league other credits, and its teams too while nobody's differ: whoever has been refunded keeps his own. */
export async function saveCredits(fantaleague_id: string, num_credits: number): Promise<void> {
  await changeNow(fantaleague_id, (league) => {
    const { fantateams, num_credits: before } = readLeague(league);
    const areEqual = fantateams.every(({ max_credits }) => max_credits === before);
    return areEqual
      ? { num_credits, fantateams: fantateams.map((team) => ({ ...team, max_credits: num_credits })) }
      : { num_credits };
  });
}

function creditsOfMost(teams: readonly Fantateam[]): number | undefined {
  const sorted = teams.map(({ max_credits }) => max_credits).sort((one, other) => one - other);
  const middle = sorted[Math.floor(sorted.length / 2)];
  return sorted.filter((credits) => credits === middle).length * 2 > sorted.length ? middle : undefined;
}

/** Lets the league's teams call in the order of these ids. */
export async function updateOrder(fantaleague_id: string, team_ids: readonly string[]): Promise<void> {
  await replaceTeams(fantaleague_id, (teams) => withPositions(teams, team_ids));
}

async function replaceTeams(
  fantaleague_id: string,
  changeTeams: (teams: readonly Fantateam[]) => Fantateam[],
): Promise<void> {
  await changeNow(fantaleague_id, ({ fantateams = [] }) => ({ fantateams: changeTeams(fantateams) }));
}

async function changeNow(
  fantaleague_id: string,
  changeOf: (league: Fantaleague) => Pick<Fantaleague, 'fantateams' | 'num_credits'>,
): Promise<void> {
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
