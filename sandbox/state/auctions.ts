import type { Fantaleague, Fantateam, FindFantaLeague, Purchase } from '@/store/records/auctions';

export interface StoredLeague {
  record: Fantaleague & {
    admin_id: string;
    db: number;
    invitation_id: string;
    /** In call order. */
    fantateams: Fantateam[];
  };
  purchases: Purchase[];
}

export type StoredAnnouncement = Omit<FindFantaLeague, 'fantaleague' | 'num_teams'> & {
  fantaleague_id: string;
};

/** What one member of a public league thinks of another. */
interface Review {
  find_fanta_league_id: string;
  from_user_id: string;
  to_user_id: string;
  rating: number;
}

export const emptyAuctions = () => ({
  /** By `fantaleague_id`. */
  leagues: {} as Record<string, StoredLeague>,
  /** By `find_fanta_league_id`. */
  announcements: {} as Record<string, StoredAnnouncement>,
  reviews: [] as Review[],
});
