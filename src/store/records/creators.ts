/** A creator's profile. */
export interface Expert {
  expert_id: string;
  /** User id of the creator's account. */
  owner_id?: string;
  name: string;
  profile_image?: string | null;
  /** Display order, ascending. */
  position?: number;
  description?: string | null;
  socials?: ({ name: string; link: string } | null)[] | null;
  is_live?: 'live' | null;
  /** Time in ms, or a date's text. */
  last_live_time?: number | string | null;
}
