import { useState } from 'react';
import { useGetFindFantaLeagues, useGetMyLeagues } from '@/api/main/auctionHooks';
import type { LeagueFilter } from '@/api/main/leagueBoard';
import { retryOf } from '@/api/retryOf';
import { compare } from '@/components/MD';
import type { FindFantaLeague } from '@/store/records/auctions';
import type { AuthUser } from '@/store/slices/auth';
import type { BoardLeague } from './board/list/boardLeague';
import { mergeLeagues, otherLeagues, refreshSelection, searchLeagues } from './board/list/leagueLists';

interface Heard {
  filter: LeagueFilter | null;
  reply?: { leagues: FindFantaLeague[] };
  /** Of all replies to this filter. */
  leagues: FindFantaLeague[];
}

/** Others join and leave while nobody here looks. */
const fresh = { refetchOnMountOrArgChange: true };

/** The public leagues that look for members, those that the person has joined, and the one that he looks at. */
export function useFindFantaLeaguesListFull(
  user: Pick<AuthUser, 'uid'> | null | undefined,
  filter: LeagueFilter | null = null,
) {
  const load = useGetFindFantaLeagues({ filter }, fresh);
  const myLoad = useGetMyLeagues(fresh);
  const [reply, status, readLeagues] = load;
  const [myLeagues, myStatus, readMyLeagues] = myLoad;
  const [heard, setHeard] = useState<Heard>({ filter, leagues: [] });
  const [selected, setSelectedLeague] = useState<BoardLeague>();
  const [search, setSearch] = useState('');

  let { leagues } = heard;
  const isSameFilter = compare(filter, heard.filter);
  if (!isSameFilter || reply !== heard.reply) {
    leagues = mergeLeagues(isSameFilter ? leagues : [], reply?.leagues ?? []);
    setHeard({ filter, reply, leagues });
  }

  const others = user ? otherLeagues(leagues, myLeagues ?? [], user.uid) : undefined;
  const isReading = status === 'pending' || myStatus === 'pending';
  const selectedLeague = refreshSelection(selected, { myLeagues, others: others ?? [], isReading });
  if (!compare(selectedLeague, selected)) setSelectedLeague(selectedLeague);

  return {
    /** Those of other people that match the search; undefined without a user. */
    leaguesList: others && searchLeagues(others, search),
    /** Newer replies are on their way. */
    isReading,
    /** Asks again for the lists of which there is nothing to show. */
    retry: retryOf(load, myLoad),
    myLeagues,
    selectedLeague,
    setSelectedLeague,
    search,
    setSearch,
    /** Asks for both lists again. */
    refresh() {
      readLeagues();
      readMyLeagues();
    },
  };
}
