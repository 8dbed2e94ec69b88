import { anyone, type Routes } from '../http/routes';
import { localTime } from '../world/clock';

const day = 86_400_000;

export const remoteConfigRoutes: Routes = {
  '/': anyone(({ context: { season } }) => ({
    goalkeeper_release_date: localTime(season.start() - 30 * day),
    renewals_date: localTime(season.end() + 30 * day),
    next_year_date: localTime(season.end() + 60 * day),
  })),
};
