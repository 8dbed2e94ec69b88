import type {
  DeployabilityEntry,
  NextMatch,
  Season,
  SeasonLineup,
  SeasonTeam,
} from '@/store/records/seasons';

export interface StoredSeason {
  record: Season;
  /** Who follows the league. */
  user_id: string;
  teams: (SeasonTeam & {
    /** On the outside platform, for an imported team. */
    team_id?: string;
  })[];
  lineups: SeasonLineup[];
  /** How often the teams of an imported league have traded players on the outside platform. */
  trades?: number;
}

export const emptySeasons = () => ({
  /** By `season_id`. */
  byId: {} as Record<string, StoredSeason>,
  /** The creators' tables, of all days. */
  deployability: [] as DeployabilityEntry[],
  /** By `calendar_match_id`. */
  forecasts: {} as Record<string, NonNullable<NextMatch['pronostici']>>,
  /** The starters that an editor expects in place of the sources', by match day and club: "24/Roma". */
  expectedStarters: {} as Record<string, string[]>,
});
