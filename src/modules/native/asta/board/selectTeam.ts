import { selectEndOfCalls } from '@/modules/shared/asta/room/rules/endOfCalls';
import { type AuctionRootState, isMine } from '@/modules/shared/asta/selectors';
import { findMyStateInAuction } from '@/modules/shared/asta/turns/findMyStateInAuction';
import { INFO_HEIGHT, PLACE_HEIGHT } from './sizes';

/** In call order; none before the teams' purchases have been summed up. */
export const selectTeamIds = ({ asta }: AuctionRootState): string[] =>
  (asta.asta?.fantateams ?? [])
    .map(({ fantateam_id }) => fantateam_id)
    .filter((id) => asta.teamPurchasesInfo?.[id]);

/** In px: the longest column's, also while it is not drawn yet. */
export function selectBoardHeight({ asta }: AuctionRootState): number {
  const places = Object.values(asta.teamPurchasesInfo ?? {}).map(
    ({ positions }) => Object.values(positions).flat().length,
  );
  return INFO_HEIGHT + PLACE_HEIGHT * Math.max(0, ...places);
}

export const selectTeam = ({ asta }: AuctionRootState, id: string) =>
  asta.asta?.fantateams.find(({ fantateam_id }) => fantateam_id === id);

export const selectSummary = ({ asta }: AuctionRootState, id: string) => asta.teamPurchasesInfo?.[id];

/** This team calls the next player. */
export const selectHasCallTurn = (state: AuctionRootState, id: string) =>
  isMine(state.auction.auction?.next_turn, id) && !selectEndOfCalls(state);

/** The turn to call passes this team by. */
export const selectIsSkipped = ({ auction }: AuctionRootState, id: string) =>
  auction.auction?.teamsToSkip.includes(id) ?? false;

/** In ordered bidding, while there is any: whether this team has to raise or fold now, or has folded. */
export function selectRaiseMark({ asta, auction }: AuctionRootState, id: string) {
  const isBidding = asta.auctionState && asta.auctionState !== 'paused' && asta.auctionState !== 'assign';
  if (asta.asta?.raise_mode !== 'ordered' || !isBidding || !auction.auction) return null;
  return findMyStateInAuction(auction.auction.raise_state, id, auction.auction.fantateam_id);
}
