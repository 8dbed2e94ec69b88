import type { AuctionRootState } from '@/modules/shared/asta/selectors';

export const selectTeam = ({ asta }: AuctionRootState, id: string) =>
  asta.asta?.fantateams.find(({ fantateam_id }) => fantateam_id === id);

export const selectSummary = ({ asta }: AuctionRootState, id: string) => asta.teamPurchasesInfo?.[id];

/** This team calls the next player. */
export const selectHasCallTurn = ({ auction }: AuctionRootState, id: string) =>
  auction.auction?.next_turn === id;

/** The turn to call passes this team by. */
export const selectIsSkipped = ({ auction }: AuctionRootState, id: string) =>
  auction.auction?.teamsToSkip.includes(id) ?? false;
