/*
 * Sends a chosen outside league to be imported, then selects the result and tracks it. If
 * makeLeague rejects, neither of the last two steps happens.
 */
import { mixpanel_events, trackEvent } from '@/analytics';
import { importLeague } from '../data/leagueSync';
import type { LeagueChoice } from './LeagueChoice';
import { leagueMaker, openNewLeague } from './newLeague';

/** Takes an outside league over and selects it. */
export function leagueImporter() {
  // Remembers the earlier try, so a caller has to keep the returned function between tries.
  const makeLeague = leagueMaker();

  return async ({ league, competition, team }: LeagueChoice): Promise<undefined> => {
    const { slug, competitions, legaName, legaLogo, type, legaId } = league;
    const made = await makeLeague({
      body: {
        lega: slug,
        legaName,
        legaLogo,
        type,
        legaId,
        teams: Object.values(competitions),
        selectedTeam: team,
        competition_id: competition.id,
      },
      send: importLeague,
      // Compared as text, so 7 and '7' are the same id.
      isMeant: ({ revidazurid_lega_id }) => String(revidazurid_lega_id) === String(legaId),
    });
    openNewLeague(made);
    trackEvent(mixpanel_events.nuova_lega_creata, { type: 'fantaleghe' });
  };
}
