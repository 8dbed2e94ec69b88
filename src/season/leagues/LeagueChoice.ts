import type { ImportedLeague, OutsideCompetition, OutsideTeam } from '@/store/records/seasons';

/** What the person has chosen of an outside league. */
export interface LeagueChoice {
  league: ImportedLeague;
  competition: OutsideCompetition;
  /** His own. */
  team: OutsideTeam;
}
