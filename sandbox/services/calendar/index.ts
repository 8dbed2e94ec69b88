import { anyone, type Routes } from '../../http/routes';
import { referees } from '../../world/referees';
import { calendarOf, playedMatches, standingsOf } from '../../world/results';
import { listDeployability, listIndexCreators, saveDeployability } from './deployability';
import {
  deleteExpectedStarters,
  listOpenLineups,
  listProbableLineups,
  saveExpectedStarters,
} from './expectedLineups';
import { listNextMatches, matchSheet, saveForecast } from './matches';

/** One season runs here, whichever code the app asks for. */
export const calendarRoutes: Routes = {
  'calendario/next-matches': anyone(listNextMatches),
  'calendar/played-matches': anyone(({ context }) => playedMatches(context.season)),
  'calendar/all': anyone(({ context }) => calendarOf(context.season)),
  'calendar/update-match': saveForecast,
  standings: anyone(({ context }) => standingsOf(context.season)),
  referees: anyone(() => referees),
  giornata: anyone(({ context }) => ({ day: context.season.nextDay() })),
  formazioni: anyone(matchSheet),
  'exp-lineups': anyone(listProbableLineups),
  'get-expected-lineups-to-update': listOpenLineups,
  'update-expected-lineups': saveExpectedStarters,
  'delete-expected-lineups': deleteExpectedStarters,
  deployability: listDeployability,
  'deployability/creators': listIndexCreators,
  'deployability/update': saveDeployability,
};
