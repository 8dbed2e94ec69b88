import type { TeamSummary } from '@/store/records/auctions';

/** By `fantateam_id`, in call order. */
export type Summaries = Readonly<Record<string, TeamSummary>>;
