import type { ImportedLeague, OutsideCompetition, OutsideTeam, Season } from '@/store/records/seasons';
import { rowsTagged } from '../endpoint';
import { list, orEmpty, present, record } from '../replies';
import type { ServerlessTag } from '../tags';

export const outsideLeagueNames = {
  FIND_OUTSIDE_LEAGUE: 'findOutsideLeague',
  IMPORT_OUTSIDE_LEAGUE: 'importOutsideLeague',
  RESYNC_OUTSIDE_LEAGUE: 'resyncOutsideLeague',
} as const;

type LeagueFields = Pick<ImportedLeague, 'legaName' | 'legaLogo' | 'type' | 'legaId'>;

/** What is known of a league by its slug. Of one that cannot be taken over only the reason. */
export interface FoundLeague extends LeagueFields {
  notFound?: boolean;
  noCompetitions?: boolean;
  /** It hides its rosters, or has a single list of players. */
  listone?: boolean;
  /** The competitions. */
  teams: OutsideCompetition[];
}

export interface LeagueImport extends LeagueFields {
  lega: string;
  /** All competitions. */
  teams: OutsideCompetition[];
  competition_id: OutsideCompetition['id'];
  /** The person's own. */
  selectedTeam: OutsideTeam;
}

interface LeagueResync {
  /** The `season_id`. */
  seasonId: string;
  revidazurid_lega_id: string;
}

const { mutation } = rowsTagged<ServerlessTag>();

/** Leagues on the outside platform, which the gateway reads. */
export const outsideLeagueEndpoints = {
  [outsideLeagueNames.FIND_OUTSIDE_LEAGUE]: mutation<{ lega: string }, FoundLeague>({
    url: '/season/get-base-info-lega',
    reply: record({ teams: orEmpty(list) }),
  }),
  [outsideLeagueNames.IMPORT_OUTSIDE_LEAGUE]: mutation<LeagueImport, Season>({
    url: '/season/import-league',
    reply: record({ season_id: present }),
  }),
  [outsideLeagueNames.RESYNC_OUTSIDE_LEAGUE]: mutation<LeagueResync>({ url: '/season/re-sync' }),
};
