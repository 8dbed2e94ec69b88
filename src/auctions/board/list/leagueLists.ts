import type { FindFantaLeague } from '@/store/records/auctions';
import { type BoardLeague, isMemberOf } from './boardLeague';

/** One entry for each league: the copy that came last, in the place of the first. */
export function mergeLeagues(
  known: readonly FindFantaLeague[],
  received: readonly FindFantaLeague[],
): FindFantaLeague[] {
  const byId = new Map([...known, ...received].map((league) => [league.find_fanta_league_id, league]));
  return [...byId.values()];
}

/** Leagues without a readable start go last. */
const startOf = ({ start_date }: FindFantaLeague) => Date.parse(start_date) || 0;

/** Those of other people, the latest start first. */
export function otherLeagues(
  leagues: readonly FindFantaLeague[],
  myLeagues: readonly FindFantaLeague[],
  uid: string,
): BoardLeague[] {
  const mine = new Set(myLeagues.map(({ find_fanta_league_id }) => find_fanta_league_id));
  return leagues
    .filter((league) => !mine.has(league.find_fanta_league_id) && !isMemberOf(league, uid))
    .map((league) => ({ ...league, isIscritto: false }))
    .sort((one, other) => startOf(other) - startOf(one));
}

export function searchLeagues(leagues: BoardLeague[], search: string): BoardLeague[] {
  if (!search) return leagues;
  const wanted = search.trim().toLowerCase();
  return leagues.filter(({ fantaleague }) => fantaleague?.fantaleague_name?.toLowerCase().includes(wanted));
}

interface Lists {
  /** Undefined until they have come. */
  myLeagues: readonly FindFantaLeague[] | undefined;
  others: readonly BoardLeague[];
  /** Newer replies are on their way. */
  isReading: boolean;
}

/** The newest copy of the selected league. One that the person has left, and that nobody can join any more, is let go. */
export function refreshSelection(
  selected: BoardLeague | undefined,
  { myLeagues, others, isReading }: Lists,
): BoardLeague | undefined {
  if (!selected) return undefined;
  const isSelected = ({ find_fanta_league_id }: FindFantaLeague) =>
    find_fanta_league_id === selected.find_fanta_league_id;

  const mine = myLeagues?.find(isSelected);
  if (mine) return { ...mine, isIscritto: true };
  const other = others.find(isSelected);
  if (other) return other;
  const hasLeft = selected.isIscritto && myLeagues !== undefined && !isReading;
  return hasLeft ? undefined : selected;
}
