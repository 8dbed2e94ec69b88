import { useEffect, useRef } from 'react';
import { guardTaps, TIME_TO_SEE } from '@/components/MD';
import type { FindFantaLeague } from '@/store/records/auctions';
import { setShowSnackbar } from '@/store/slices/appGeneral';
import { store } from '@/store/store';
import type { BoardLeague } from './list/boardLeague';

/** Whoever is no longer a member of the league that he looks at has to know why its sheet has changed or gone. */
export function useLostLeague(
  selected: BoardLeague | undefined,
  myLeagues: readonly FindFantaLeague[] | undefined,
) {
  const joined = useRef<string>(undefined);
  useEffect(() => {
    const before = joined.current;
    joined.current = selected?.isIscritto ? selected.find_fanta_league_id : undefined;
    const isGone = myLeagues?.every(({ find_fanta_league_id }) => find_fanta_league_id !== before);
    if (!before || joined.current || !isGone) return;
    guardTaps(TIME_TO_SEE);
    store.dispatch(setShowSnackbar({ message: 'league_lost_text' }));
  }, [selected, myLeagues]);
}
