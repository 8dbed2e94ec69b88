/*
 * Tells anybody, signed in or not, three dates of the game year, reckoned from the season's start
 * and end and the renewals' end.
 */
import { anyone, type Routes } from '../http/routes';
import { localTime } from '../world/clock';
import { renewalsEnd } from '../world/game/gameDay';

const day = 86_400_000;

export const remoteConfigRoutes: Routes = {
  '/': anyone(({ context, context: { season } }) => ({
    goalkeeper_release_date: localTime(season.start() - 30 * day),
    renewals_date: localTime(renewalsEnd(context)),
    next_year_date: localTime(season.end() + 60 * day),
  })),
};
