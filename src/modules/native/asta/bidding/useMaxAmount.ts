import { getMaxOffer } from '@/modules/shared/asta/rosters/getMaxOffer';
import { selectActivePlayer, selectMyTeam } from '@/modules/shared/asta/selectors';
import { useAppSelector } from '@/store/hooks';
import { useBuyers } from './useBuyers';

/** The most that a team can pay for the player in play; 0 for nobody's team. */
function useMaxOfferOf(): (fantateam_id: string | undefined) => number {
  const player = useAppSelector(selectActivePlayer);
  const league = useAppSelector(({ asta }) => asta.asta);
  const summaries = useAppSelector(({ asta }) => asta.teamPurchasesInfo);
  return (fantateam_id) => {
    if (!league || !fantateam_id) return 0;
    return getMaxOffer(summaries?.[fantateam_id], league.number_of_players_selection, player?.role);
  };
}

export function useMyMaxOffer(): number {
  const myTeam = useAppSelector(selectMyTeam);
  return useMaxOfferOf()(myTeam?.fantateam_id);
}

/** As far as the chosen team can go in an assignment, or the richest of the teams there are to choose from. */
export function useMaxAssignment(): number {
  const buyers = useBuyers();
  const chosen = useAppSelector(({ asta }) => asta.selectedTeam);
  const maxOfferOf = useMaxOfferOf();
  const teams = chosen ? [chosen] : buyers;
  return Math.max(0, ...teams.map(({ fantateam_id }) => maxOfferOf(fantateam_id)));
}
