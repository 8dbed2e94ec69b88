import type { FoundLeague } from '@/api/serverless/outsideLeagues';
import type { TextKey } from '@/i18n';
import { getComparator } from '@/plain/rows';
import type { ImportedLeague, OutsideCompetition } from '@/store/records/seasons';

/** Why a league cannot be taken over. */
export function obstacleOf({ notFound, noCompetitions, listone }: FoundLeague): TextKey | undefined {
  if (!notFound) return undefined;
  if (noCompetitions) return 'no_competitions_error';
  return listone ? 'invisible_rosters_error' : 'league_not_found_error';
}

export const importedLeague = (slug: string, found: FoundLeague): ImportedLeague => ({
  competitions: Object.fromEntries(found.teams.map((competition) => [competition.id, competition])),
  slug,
  legaName: found.legaName,
  legaLogo: found.legaLogo,
  type: found.type,
  legaId: found.legaId,
});

const byType = getComparator('asc', 'type');
const byName = getComparator('asc', 'name');

/** The first one is proposed. */
export const competitionsOf = ({ competitions }: ImportedLeague): OutsideCompetition[] =>
  Object.values(competitions).sort((one, other) => byType(one, other) || byName(one, other));

export function hasTeams(league: ImportedLeague): boolean {
  const [first] = competitionsOf(league);
  return Boolean(first?.id && first.teams);
}

/** Leagues without a logo of their own have an address too. */
export const logoOf = ({ legaLogo }: ImportedLeague) => (legaLogo?.includes('no_logo') ? null : legaLogo);

/** The platform's addresses name the season in which it drew its shirts; the newer ones lie beside them. */
export const shirtAddress = (shirt: string) => shirt.replace('squadra_2022', 'squadra_2023');
