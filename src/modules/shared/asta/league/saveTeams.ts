import { readAgain } from '@/api/cachedReply';
import { generalApi } from '@/api/main/generalApi';
import type { Fantaleague, Fantateam } from '@/store/records/auctions';
import { readLeague, sharedCredits } from '../records/readLeague';
import { changeLeague } from './changeLeague';

/** What somebody has changed about the teams, by `fantateam_id`. */
export type TeamChanges = Readonly<
  Record<string, Partial<Pick<Fantateam, 'team_name' | 'max_credits' | 'position'>>>
>;

/** Prices in the room go by the league's credits, which are therefore written down whenever budgets change. */
type TeamsChange = Pick<Fantaleague, 'fantateams' | 'num_credits'>;

/**
 * Gives the teams their names and budgets. What most of them then have are the league's credits. Rejects unless it was
 * saved.
 */
export const saveTeams = (fantaleague_id: string, changes: TeamChanges): Promise<void> =>
  changeNow(fantaleague_id, (league) => withTeams(league, changes, creditsOfMost));

/**
 * Budgets after releases and corrections, which move no price. They were made from the teams in `seen`: a team that has
 * got another budget since gains or loses as much as it would have then. Rejects unless they were saved.
 */
export function saveCorrectedBudgets(
  fantaleague_id: string,
  budgets: TeamChanges,
  seen: readonly Fantateam[],
): Promise<void> {
  /** Settled once: whoever looks whether a lost request has arrived must not find the difference due again. */
  let due: TeamChanges | undefined;
  return changeNow(fantaleague_id, (league) => {
    due ??= movedBudgets(readLeague(league).fantateams, budgets, seen);
    return withTeams(league, due, () => undefined);
  });
}

const movedBudgets = (
  present: readonly Fantateam[],
  budgets: TeamChanges,
  seen: readonly Fantateam[],
): TeamChanges =>
  Object.fromEntries(
    present.flatMap(({ fantateam_id, max_credits }) => {
      const to = budgets[fantateam_id]?.max_credits;
      const from = seen.find((team) => team.fantateam_id === fantateam_id)?.max_credits;
      if (to === undefined || from === undefined || max_credits === to) return [];
      return [[fantateam_id, { max_credits: max_credits + to - from }]];
    }),
  );

/**
 * Gives the league other credits, and its teams too while all have the same: whoever has been refunded keeps his own.
 * Rejects unless it was saved.
 */
export const saveCredits = (fantaleague_id: string, num_credits: number): Promise<void> =>
  changeNow(fantaleague_id, (league) => {
    const { fantateams = [] } = league;
    return sharedCredits(league)
      ? { num_credits, fantateams: fantateams.map((team) => ({ ...team, max_credits: num_credits })) }
      : { num_credits };
  });

/** A change of names alone leaves the league's credits out of the request. */
function withTeams(
  league: Fantaleague,
  changes: TeamChanges,
  newCredits: (teams: readonly Fantateam[]) => number | undefined,
): TeamsChange {
  const { fantateams: teams = [] } = league;
  const fantateams = teams.map((team) => ({ ...team, ...changes[team.fantateam_id] }));
  const hasNewBudgets = fantateams.some(
    ({ max_credits }, place) => max_credits !== teams[place]?.max_credits,
  );
  return hasNewBudgets
    ? { fantateams, num_credits: newCredits(fantateams) ?? readLeague(league).num_credits }
    : { fantateams };
}

const creditsOfMost = (teams: readonly Fantateam[]): number | undefined =>
  teams.find(
    ({ max_credits }) => teams.filter((team) => team.max_credits === max_credits).length * 2 > teams.length,
  )?.max_credits;

/** Lets the league's teams call in the order of these ids. */
export const updateOrder = (fantaleague_id: string, team_ids: readonly string[]): Promise<void> =>
  changeNow(fantaleague_id, ({ fantateams = [] }) => ({ fantateams: withPositions(fantateams, team_ids) }));

/**
 * The service takes the whole list of teams. It is read right before, so that whoever has joined, left or renamed a
 * team meanwhile stays as he is.
 */
async function changeNow(
  fantaleague_id: string,
  changeOf: (league: Fantaleague) => TeamsChange,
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
