import type { AuctionLeague } from '@/store/records/auctions';

/** Whether the next player is drawn in this league, so that nobody picks one. */
export const isDrawn = ({ asta_mode }: Pick<AuctionLeague, 'asta_mode'>) =>
  asta_mode === 'random' || asta_mode === 'alphabetic';
